import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { isAndroid, isIOS } from '../platform/platform';
import { isChina } from '../region/isChina';

export const webCaptcha = 'WEB';

/**
 * The captcha client to request a key for: the phone's own where there is one, else the web's. China has no choice of
 * clients.
 */
export async function captchaPlatform(countryAbbr: string): Promise<string> {
  if (isChina(countryAbbr)) return '';
  if (isIOS()) return 'IOS';
  return isAndroid() && (await QXAuthTurboModule?.isGoogleServiceAvailable()) ? 'ANDROID' : webCaptcha;
}
