import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Modal } from '../../common/Modal';
import { Text } from '../../common/Text';
import { CustomErrorCode } from '../../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../../errors/QXApiExecption';
import { QXLog } from '../../log/QXLog';
import { recaptchaResult } from '../CaptchaResult';
import { CaptchaWebView, type PageMessage } from '../CaptchaWebView';
import type { ShownCaptcha } from '../captchaDialog';
import { getCaptchaLightHtml } from './recaptchaPage';

export interface GFSModalLook {
  title: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  webViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  lineStyle?: StyleProp<ViewStyle>;
}

export interface SiteCaptcha {
  siteKey: string;
  serverUrl: string;
  action: string;
}

interface Props extends GFSModalLook, SiteCaptcha, ShownCaptcha {}

/**
 * Runs the invisible captcha. That needs a page but no person, so the dialog is one point large. It closes at the
 * page's first message, when none comes in time, and with the back key.
 */
export function GFSModal(props: Props) {
  const { siteKey, serverUrl, action, close } = props;
  const fail = (data: unknown) => {
    close(false, null, createCustomErrorByMessage(data as string, CustomErrorCode.GFS_ERROR));
    QXLog.warn('GFSCallback', data);
  };
  const onMessage = ({ name, data }: PageMessage) => {
    if (name === 'GFS_SUCCESS' && data) close(true, recaptchaResult(String(data), 'WEB'), null);
    else fail(data);
  };

  const html = getCaptchaLightHtml(siteKey, action);
  return (
    <Modal transparent statusBarTranslucent onRequestClose={() => close(false, null, null)}>
      <View importantForAccessibility="no-hide-descendants" style={styles.dim}>
        <View style={[styles.box, props.contentContainerStyle]}>
          <Text style={[styles.title, props.titleStyle]}>{props.title}</Text>
          <View style={styles.page}>
            <CaptchaWebView
              key={html}
              html={html}
              baseUrl={serverUrl}
              loadedScript="window.setParams && window.setParams(); true;"
              style={props.webViewStyle}
              onMessage={onMessage}
              onSilence={() => fail('reCAPTCHA says nothing')}
            />
          </View>
          <View style={[styles.line, props.lineStyle]} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: {
    width: 1,
    height: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { width: '90%', borderRadius: 16 },
  title: { marginTop: 13 },
  page: { width: '100%', height: 1, overflow: 'hidden' },
  line: { height: 1 },
});
