import { LocalizationModule } from '@norvane/sdk/src/host/LocalizationModule';
import { useHostEvent } from '@norvane/sdk/src/host/useHostEvent';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { MarkColor } from '@norvane/ui/src/controls/ChoiceMark';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListRadioItem } from '@norvane/ui/src/list/ListRadioItem';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useQXSafeAreaInsets } from '@norvane/ui/src/theme/useQXSafeAreaInsets';
import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { LangSetPageClickEventID } from '../../shell/clickEvents';
import { goBackOrClose } from '../../shell/goBackOrClose';
import { reportIfRefused } from '../../shell/host/reportIfRefused';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { changeLanguage } from './changeLanguage';
import { langSetStore, updateLanguages } from './langSetStore';
import { type Language, languages } from './languages';

/** The language of the whole app. */
export const LanguagePage: Page<ProfileRoutes, 'QXLangSet'> = () => {
  const texts = useTexts(localizationStrings);
  const { bottom } = useQXSafeAreaInsets();
  const rows = [{ title: texts.u_system_default, lang: 'default' }, ...languages];
  const saved = useStore(langSetStore);
  const [picked, pick] = useState<string>();
  const chosen = rows.find(({ lang }) => lang === (picked ?? saved));
  const navigation = useProfileNavigation();
  const runTask = usePageTask();

  useHostEvent(LocalizationModule, 'langDidChange', updateLanguages);
  useEffect(() => {
    updateLanguages();
  }, []);

  const save = async (lang: string) => {
    const isTaken = await runTask(() => reportIfRefused('setLanguage', changeLanguage(lang)));
    if (!isTaken) return pick(undefined);
    langSetStore.setState(lang);
    goBackOrClose(navigation);
  };

  return (
    <CollapsibleHeaderContainer
      title={texts.u_language_set}
      subTitle={texts.u_language_set_tips}
      footer={
        <LargePrimaryButton
          title={texts.u_language_set_save}
          containerStyle={[styles.save, { marginBottom: bottom + spacing.spacing_10 }]}
          clickEvent={{ key: LangSetPageClickEventID.lang_set_save }}
          onPress={() => chosen && save(chosen.lang)}
        />
      }
    >
      <ListGroup style={styles.list}>
        {rows.map(({ title, lang }) => (
          <LanguageRow key={lang} title={title} lang={lang} isChosen={lang === chosen?.lang} onPick={pick} />
        ))}
      </ListGroup>
    </CollapsibleHeaderContainer>
  );
};

interface RowProps extends Language {
  isChosen: boolean;
  onPick: (lang: string) => void;
}

/** Drawn alone when it is chosen or no longer: there are many. */
const LanguageRow = memo(function LanguageRow({ title, lang, isChosen, onPick }: RowProps) {
  return (
    <ListRadioItem
      title={title}
      radioColor={MarkColor.Blue}
      radioSelected={isChosen}
      onPressRadio={{
        onPress: () => onPick(lang),
        clickEvent: { key: LangSetPageClickEventID.lang_set_list_item, params: { lang } },
      }}
    />
  );
});

const styles = StyleSheet.create({
  list: { marginHorizontal: spacing.spacing_16, marginBottom: spacing.spacing_16 },
  save: { marginTop: spacing.spacing_10, marginHorizontal: spacing.spacing_16 },
});
