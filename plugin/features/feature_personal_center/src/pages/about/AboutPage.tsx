/*
 * Shows the logo, name and version of the app above a list of rows that open documents, the
 * experience plan or the phone app's permissions. A row is just a text key and a function, so the
 * list can be put together before anything is drawn. The region decides on two further documents
 * and on the filings at the bottom; it comes from useAnswer and may be undefined on the first
 * renders. The version likewise comes from a hook and can change while the page is open.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { config } from '@norvane/sdk/src/config';
import { RTNProfileTurboModule } from '@norvane/sdk/src/host/RTNProfileTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DocumentName, documentTitles } from '../../shell/documents/documentTitles';
import { updateDocuments } from '../../shell/documents/findDocument';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, type TextKey } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { useAnswer } from '../../shell/useAnswer';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { isInChina, regionOnceKnown } from '../../shell/user/regionOnceKnown';
import { Cell } from '../../shell/widgets/Cell';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { PageBody } from '../../shell/widgets/PageBody';
import { AboutLogo } from './AboutLogo';
import { useAppVersion } from './useAppVersion';

/** The app with its version, and what the maker has to say about it. */
export const AboutPage: Page<ProfileRoutes, 'QXAboutUs'> = () => {
  const texts = useTexts(localizationStrings);
  const { pageMainTextColor, pageSubTextColor } = useColors();
  const { navigate } = useProfileNavigation();
  // More documents are required in mainland China.
  const region = useAnswer('QXAboutUs', regionOnceKnown);
  // As long as the region is undefined, the page shows the short list without filings. Both grow
  // when a region in mainland China becomes known.
  const isChinese = region !== undefined && isInChina(region);
  const version = useAppVersion();
  // The empty list makes this run once per opening, not again when the region or version arrives.
  // React takes a returned value for a clean-up function, so updateDocuments must not return a
  // promise.
  useEffect(updateDocuments, []);

  const documentRow = (document: DocumentName): Row => ({
    title: documentTitles[document],
    open: () => navigate('QXWebView', { document }),
  });
  // The order here is the order on screen. Four rows are always there; mainland China adds two and
  // a phone app with a permission page one, so there are at most seven.
  const rows: Row[] = [
    documentRow('userAgreement'),
    documentRow('privacyProtocol'),
    ...(isChinese ? [documentRow('personalInfoCol'), documentRow('thirdPartyInfoShare')] : []),
    { title: 'qx_user_experience_plan', open: () => navigate('QXUEImprovement') },
    ...(RTNProfileTurboModule?.gotoPermissionManagerView ? [permissions] : []),
    documentRow('aboutUs'),
  ];

  return (
    <PageBody>
      <View style={styles.app}>
        <AboutLogo />
        <Text style={[textStyle.subheadline1Bold, { color: pageMainTextColor }]}>Norvane</Text>
        <Text style={[textStyle.body2Regular, { color: pageSubTextColor }]}>{version}</Text>
      </View>
      <CellGroup>
        {rows.map(({ title, open }, index) => (
          <Cell
            key={title}
            title={texts[title]}
            index={index}
            count={rows.length}
            onPress={open}
            rowStyle={styles.row}
          />
        ))}
      </CellGroup>
      {isChinese && (
        <View style={styles.filings}>
          {config.chineseFilings.map(filing => (
            <Text key={filing} style={[textStyle.caption1Regular, { color: pageSubTextColor }]}>
              {filing}
            </Text>
          ))}
        </View>
      )}
    </PageBody>
  );
};

/**
 * The title is a key into the texts, not the text itself. It also serves as the React key, so two
 * rows must not share one.
 */
interface Row {
  title: TextKey;
  open: () => void;
}

/**
 * Declared below the page that uses it, which works because the page reads it only when it
 * renders, after the module has loaded.
 */
const permissions: Row = {
  title: 'u_systemPermission',
  open: () => tellHost(() => RTNProfileTurboModule?.gotoPermissionManagerView?.()),
};

const styles = StyleSheet.create({
  app: { alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 32 },
  row: { paddingVertical: 12 },
  filings: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4, marginHorizontal: 16 },
});
