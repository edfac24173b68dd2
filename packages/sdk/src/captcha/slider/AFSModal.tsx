import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Modal } from '../../common/Modal';
import { statusBarHeight } from '../../common/statusBarHeight';
import { Text } from '../../common/Text';
import { SafePressable } from '../../common/touchables';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import { QXLog } from '../../log/QXLog';
import { sliderResult } from '../CaptchaResult';
import { CaptchaWebView, type PageMessage } from '../CaptchaWebView';
import type { ShownCaptcha } from '../captchaDialog';
import { getCaptchaDarkHtml, getCaptchaLightHtml } from './sliderPage';
import { sliderWidth } from './sliderWidth';

export interface AFSModalLook {
  title: string;
  /**
   * Replaces the title after an error. The dialog covers any message that the calling page shows, but screen readers
   * announce that message.
   */
  errorText?: string;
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

interface Props extends AFSModalLook, ShownCaptcha {
  /** Region, prefix and scene of the maker's captcha account, joined by commas. */
  token: string;
}

/**
 * The dialog of the slider captcha. After an error it stays open, so that the user can try again or cancel:
 * `callback` may be called several times. When the slider itself can't be loaded, the dialog closes.
 */
export function AFSModal(props: Props) {
  const { token, language, isDarkMode, callback, close } = props;
  const [hasFailed, setHasFailed] = useState(false);
  const window = useWindowDimensions();
  const slider = sliderWidth(window.width);

  const failure = (data: unknown) => {
    QXLog.warn('AFSCallback', data);
    return createCustomErrorByMessage(data as string, CustomErrorCode.AFS_ERROR);
  };
  const onMessage = ({ name, data }: PageMessage) => {
    if (name === 'AFS_DRAWN') return;
    if (name === 'AFS_SUCCESS' && data) close(true, sliderResult(data), null);
    else if (name === 'AFS_UNAVAILABLE') close(false, null, failure(data));
    else {
      setHasFailed(true);
      callback(false, null, failure(data));
    }
  };
  const onCancel = () => close(false, null, null);

  const [region = '', prefix = '', sceneId = ''] = token.split(',');
  const page = isDarkMode ? getCaptchaDarkHtml : getCaptchaLightHtml;
  const html = page(region, prefix, sceneId, language, slider.width);
  return (
    <Modal transparent statusBarTranslucent onRequestClose={onCancel}>
      <View style={[styles.dim, { height: window.height + statusBarHeight() }]}>
        <View
          accessibilityViewIsModal
          style={[styles.box, { marginHorizontal: slider.margin }, props.contentContainerStyle]}
        >
          <Text style={[styles.title, props.titleStyle]}>
            {(hasFailed && props.errorText) || props.title}
          </Text>
          <View style={styles.page}>
            <CaptchaWebView
              key={html}
              html={html}
              style={props.webViewStyle}
              onMessage={onMessage}
              onSilence={() => close(false, null, failure('The slider says nothing'))}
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
