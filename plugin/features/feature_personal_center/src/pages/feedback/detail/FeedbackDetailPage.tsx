import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, View } from 'react-native';
import type { FeedbackHistoryRow, ProfileRoutes } from '../../../shell/routes';
import { localizationStrings, type TextKey } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';
import { useAnswer } from '../../../shell/useAnswer';
import { usePageContent } from '../../../shell/usePageContent';
import { useUid } from '../../../shell/user/useUid';
import { LoadingAnimationOverlay } from '../../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../../shell/widgets/NetworkErrorOverlay';
import { NoContentView } from '../../../shell/widgets/NoContentView';
import { PageBody } from '../../../shell/widgets/PageBody';
import { findProductName } from './findProductName';
import { openFeedback } from './openFeedback';
import { Written } from './Written';

/** One feedback with the maker's reply. */
export const FeedbackDetailPage: Page<ProfileRoutes, 'QXFeedbackHistoryDetail'> = ({ route }) => {
  const row = route.params?.feedbackItem;
  const uid = useUid();
  // The phone app can open the page without saying which feedback it means.
  if (!row) {
    return (
      <PageBody>
        <NoContentView picture="no_content" />
      </PageBody>
    );
  }
  return <Feedback key={uid} row={row} />;
};

/** Feedback about a device is headed by the name of its product instead. */
const categories: Record<string, TextKey | undefined> = {
  app: 'qx_feedback_main_category_app',
  other: 'qx_feedback_main_category_other',
  private: 'qx_feedback_main_category_private',
};

function Feedback({ row }: { row: FeedbackHistoryRow }) {
  const texts = useTexts(localizationStrings);
  const { pageCellBack, pageMainTextColor, pageSubTextColor } = useColors();
  const { feedbackLogo } = useImages();
  const styles = useRTLCommonStyles(layout('row', 'left'), layout('row-reverse', 'right'));
  const { content, hasFailed } = usePageContent('getFeedbackDetail', async () => ({
    detail: await openFeedback(row),
  }));
  const detail = content?.detail;
  const productName = useAnswer('getProductModel', findProductName, detail?.model);
  if (hasFailed) return <NetworkErrorOverlay />;
  const category = categories[detail?.type ?? ''];
  const background = { backgroundColor: pageCellBack };
  const heading = [textStyle.subheadline2Bold, styles.heading, { color: pageMainTextColor }];
  return (
    <>
      <PageBody>
        <View style={[styles.card, styles.feedback, background]}>
          <Text style={heading}>
            {category ? texts[category] : detail?.type === 'device' ? productName : ''}
          </Text>
          <Written {...(detail ?? { content: row.title })} timeFormat="YYYY-MM-DD HH:mm" timeAlign="right" />
        </View>
        <View style={[styles.card, styles.reply, background]}>
          <View style={styles.line}>
            <Image source={feedbackLogo} style={styles.logo} />
            <Text style={heading}>{texts.official_reply}</Text>
            {detail && !detail.reply && (
              <Text style={[textStyle.caption1Regular, { color: pageSubTextColor }]}>
                {texts.qx_feedback_history_detail_no_reply}
              </Text>
            )}
          </View>
          {detail?.reply && <Written {...detail.reply} timeAlign={styles.end.textAlign} />}
        </View>
      </PageBody>
      {!content && <LoadingAnimationOverlay />}
    </>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse', textAlign: 'left' | 'right') =>
  ({
    card: { marginHorizontal: 16, marginBottom: 16, paddingHorizontal: 16, borderRadius: 16 },
    feedback: { paddingTop: 21, paddingBottom: 28 },
    reply: { minHeight: 64, paddingTop: 22, paddingBottom: 16 },
    line: { flexDirection, alignItems: 'center', gap: 12 },
    logo: { width: 20, height: 20 },
    heading: { flexGrow: 1, flexShrink: 1, textAlign },
    end: { textAlign: textAlign === 'left' ? 'right' : 'left' },
  }) as const;
