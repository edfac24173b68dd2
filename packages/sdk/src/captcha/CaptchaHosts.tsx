import type { TextStyle } from 'react-native';
import { useDarkModeStore } from '../common/DarkModeStore';
import { Styles } from '../common/Styles';
import { useLanguageStore } from '../strings/useLanguageStore';
import { GFS } from './recaptcha/GFS';
import { AFS } from './slider/AFS';

interface Props {
  title: string;
  errorText: string;
  cancelButton: string;
  /** The colours of the plug-in's theme. */
  colors: {
    system: { background: { card: string } };
    text: { level1: string };
    seperator: { line: string };
  };
}

/** Mount it once, in a plug-in's root. It shows the slider captcha and runs the invisible one. */
export function CaptchaHosts({ title, errorText, cancelButton, colors }: Props) {
  const isDarkMode = useDarkModeStore(store => store.isDarkMode);
  const isChinese = useLanguageStore(store => store.language === 'zh-Hans');
  const { titleGroupBold, titleGroupLight } = Styles.textStyle;
  const card = { backgroundColor: colors.system.background.card };
  const inTextColor = (style: TextStyle) => [style, { color: colors.text.level1 }];
  const look = {
    title,
    contentContainerStyle: card,
    webViewStyle: card,
    titleStyle: inTextColor(titleGroupBold),
    lineStyle: { backgroundColor: colors.seperator.line },
  };
  return (
    <>
      <AFS
        {...look}
        errorText={errorText}
        cancelButton={cancelButton}
        cancelButtonStyle={inTextColor(titleGroupLight)}
        language={isChinese ? 'cn' : 'en'}
        isDarkMode={isDarkMode}
      />
      <GFS {...look} />
    </>
  );
}
