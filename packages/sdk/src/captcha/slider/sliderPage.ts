import { config } from '../../config';
import { scriptConstant } from '../scriptConstant';

interface Palette {
  page: string;
  track: string;
  passed: string;
  knob: string;
  /** The colour in the middle of the hint's gradient. */
  hint: string;
}

const light: Palette = {
  page: 'transparent',
  track: '#e8e8e8',
  passed: '#7ac23c',
  knob: '',
  hint: '#000000',
};
const dark: Palette = {
  page: '#1c1c1c',
  track: '#303030',
  passed: 'rgba(255, 255, 255, 0.1)',
  knob: 'background: #1c1c1e !important;',
  hint: '#ffffff',
};

/**
 * The page on which the vendor's script draws its slider. It posts a message once the slider is drawn or can't be, and
 * then the vendor's proof or an error. It receives no messages.
 */
const captchaPage =
  ({ page, track, passed, knob, hint }: Palette) =>
  (region: string, prefix: string, sceneId: string, language: string, width: number): string =>
    `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
  * { -webkit-tap-highlight-color: transparent; -webkit-user-select: none; user-select: none; }
  body { margin: 0; background: ${page}; --aliyun-captcha-slide-height: 52px; }
  #captcha { position: fixed; top: 20px; left: 50%; transform: translateX(-50%); }
  #loading { position: fixed; inset: 0; z-index: 2147483647; display: flex; align-items: center; justify-content: center; }
  #loading div { box-sizing: border-box; width: 40px; height: 40px; border: 4px solid rgba(0, 0, 0, 0.1);
    border-top-color: #546cf7; border-radius: 50%; animation: turn 1s linear infinite; }
  @keyframes turn { to { transform: rotate(360deg); } }
  #aliyunCaptcha-sliding-body, #aliyunCaptcha-window-embed { border-radius: 26px !important; }
  #aliyunCaptcha-sliding-body { background: ${track} !important; box-shadow: 0 0 4px rgba(0, 0, 0, 0.1); }
  #aliyunCaptcha-sliding-left { border-radius: 26px !important; background: ${passed} !important; }
  #aliyunCaptcha-sliding-slider { border-radius: 26px !important; ${knob} }
  #aliyunCaptcha-sliding-text { font-size: 16px !important; color: transparent !important; -webkit-background-clip: text !important;
    background-image: linear-gradient(90deg, #4d4d4d, ${hint} 50%, #4d4d4d) !important; }
</style>
<script src="${config.captcha.slider}/captcha-frontend/aliyunCaptcha/AliyunCaptcha.js"></script>
</head>
<body>
<div id="captcha"></div>
<div id="trigger"></div>
<div id="loading"><div></div></div>
<script>
  const post = (name, data) => window.ReactNativeWebView.postMessage(JSON.stringify({ name, data }));
  const container = document.getElementById('captcha');
  new MutationObserver((changes, observer) => {
    if (!container.firstElementChild) return;
    document.getElementById('loading').remove();
    observer.disconnect();
    post('AFS_DRAWN');
  }).observe(container, { childList: true });
  const fail = error => post(container.firstElementChild ? 'AFS_ERROR' : 'AFS_UNAVAILABLE', error);
  let captcha;
  if (!window.initAliyunCaptcha) fail('Failed to load the captcha script');
  else initAliyunCaptcha({
    SceneId: ${scriptConstant(sceneId)},
    prefix: ${scriptConstant(prefix)},
    region: ${scriptConstant(region)},
    language: ${scriptConstant(language)},
    mode: 'embed',
    immediate: true,
    element: '#captcha',
    button: '#trigger',
    slideStyle: { width: ${scriptConstant(width)}, height: 50 },
    getInstance: instance => { captcha = instance; },
    captchaVerifyCallback: async param => {
      try {
        post('AFS_SUCCESS', param);
      } catch (error) {
        fail(String(error));
      }
    },
    onBizResultCallback: () => {},
    onError: fail,
  });
</script>
</body>
</html>`;

export const getCaptchaLightHtml = captchaPage(light);
export const getCaptchaDarkHtml = captchaPage(dark);
