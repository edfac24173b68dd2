import {
  Modal,
  StatusBar,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../../common/Text';
import { SafePressable } from '../../common/touchables';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import { QXLog } from '../../log/QXLog';
import { isAndroid } from '../../platform/platform';
import { type AFSCallback, sliderResult } from '../CaptchaResult';
import { CaptchaWebView, type PageMessage } from '../CaptchaWebView';
import { getCaptchaDarkHtml, getCaptchaLightHtml } from './captchaPage';
import { sliderWidth } from './sliderWidth';

export interface AFSModalLook {
  title: string;
  cancelButton: string;
  /** The vendor's code of the page's language. */
  language: string;
  isDarkMode: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  webViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  cancelButtonStyle?: StyleProp<TextStyle>;
}

interface Props extends AFSModalLook {
  token: string;
  afsCallback?: AFSCallback;
  hideAFSDialogShow(): void;
}

/** After an error it stays open, for another try or a cancel: one show can report several outcomes. */
export function AFSModal(props: Props) {
  const { token, language, isDarkMode, afsCallback, hideAFSDialogShow } = props;
  const window = useWindowDimensions();
  const slider = sliderWidth(window.width);

  const onMessage = ({ name, data }: PageMessage) => {
    if (name === 'AFS_SUCCESS') {
      hideAFSDialogShow();
      afsCallback?.(true, sliderResult(data), null);
      return;
    }
    afsCallback?.(false, null, createCustomErrorByMessage(data as string, CustomErrorCode.AFS_ERROR));
    QXLog.warn('AFSCallback', data);
  };
  const onCancel = () => {
    hideAFSDialogShow();
    afsCallback?.(false, null, null);
  };

  const [region = '', prefix = '', sceneId = ''] = token.split(',');
  const page = isDarkMode ? getCaptchaDarkHtml : getCaptchaLightHtml;
  const statusBar = isAndroid() ? (StatusBar.currentHeight ?? 0) : 0;
  return (
    <Modal transparent statusBarTranslucent>
      <View style={[styles.dim, { height: window.height + statusBar }]}>
        <View
          accessibilityViewIsModal
          style={[styles.box, { marginHorizontal: slider.margin }, props.contentContainerStyle]}
        >
          <Text style={[styles.title, props.titleStyle]}>{props.title}</Text>
          <View style={styles.page}>
            <CaptchaWebView
              key={isDarkMode ? 'dark' : 'light'}
              html={page(region, prefix, sceneId, language, slider.width)}
              style={props.webViewStyle}
              onMessage={onMessage}
            />
          </View>
          <View style={[styles.line, props.lineStyle]} />
          <SafePressable accessibilityRole="button" onPress={onCancel}>
            <Text style={[styles.cancel, props.cancelButtonStyle]}>{props.cancelButton}</Text>
          </SafePressable>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { width: '100%', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { borderRadius: 16, overflow: 'hidden' },
  title: { marginTop: 13, textAlign: 'center' },
  page: { height: 106, width: '100%', overflow: 'hidden' },
  line: { height: 1, width: '100%' },
  cancel: { fontSize: 16, marginVertical: 13, textAlign: 'center' },
});
