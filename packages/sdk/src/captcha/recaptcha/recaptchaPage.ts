import { config } from '../../config';
import { scriptConstant } from '../scriptConstant';

/** The page that requests a token from the vendor. It posts each failure to the app, since nobody sees this page. */
export const getCaptchaLightHtml = (siteKey: string, action: string): string => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
</head>
<body>
<script>
  const siteKey = ${scriptConstant(siteKey)};
  const action = ${scriptConstant(action)};
  const post = (name, data) => window.ReactNativeWebView.postMessage(JSON.stringify({ name, data }));
  function setParams() {
    const script = document.createElement('script');
    script.src = ${scriptConstant(config.captcha.recaptcha)} + '/recaptcha/enterprise.js?render=' + encodeURIComponent(siteKey);
    script.async = true;
    script.defer = true;
    script.onerror = () => post('GFS_ERROR', 'Failed to load reCAPTCHA script');
    script.onload = () => {
      const recaptcha = window.grecaptcha && window.grecaptcha.enterprise;
      if (!recaptcha) return post('GFS_ERROR', 'grecaptcha failed to load');
      recaptcha.ready(async () => {
        try {
          post('GFS_SUCCESS', await recaptcha.execute(siteKey, { action }));
        } catch (error) {
          post('GFS_ERROR', 'reCAPTCHA gave no token: ' + error);
        }
      });
    };
    document.head.append(script);
  }
</script>
</body>
</html>`;
