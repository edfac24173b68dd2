import { GFS } from '@norvane/sdk/src/captcha/recaptcha/GFS';
import { AFS } from '@norvane/sdk/src/captcha/slider/AFS';
import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { useThemeStore } from '../shell/theme/useThemeStore';
import { useLoginAppStore } from '../shell/useLoginAppStore';

function useCaptchaLook() {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const card = { backgroundColor: colors.system.background.card };
  return {
    title: localizationStrings.please_verify,
    contentContainerStyle: card,
    webViewStyle: card,
    titleStyle: [textStyle.titleGroupBold, { color: colors.text.level1 }],
    lineStyle: { backgroundColor: colors.seperator.line },
  };
}

/** The slider captcha, shown before codes are sent. */
export function LAFSModal() {
  const look = useCaptchaLook();
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const isChinese = useLoginAppStore(store => store.language === 'zh-Hans');
  return (
    <AFS
      {...look}
      cancelButton={localizationStrings.cancel}
      cancelButtonStyle={[textStyle.titleGroupLight, { color: colors.text.level1 }]}
      language={isChinese ? 'cn' : 'en'}
      isDarkMode={useDarkModeStore(store => store.isDarkMode)}
    />
  );
}

/** The captcha that nobody sees, outside China. */
export const LGFSModal = () => <GFS {...useCaptchaLook()} />;
