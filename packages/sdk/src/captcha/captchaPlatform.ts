import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { isAndroid, isIOS } from '../platform/platform';
import { isChina } from '../region/isChina';

export const webCaptcha = 'WEB';

/** Which kind of captcha client to ask a key for: the host's own where it has one, else the web's; none in China. */
export async function captchaPlatform(countryAbbr: string): Promise<string> {
  if (isChina(countryAbbr)) return '';
  if (isIOS()) return 'IOS';
  return isAndroid() && (await QXAuthTurboModule?.isGoogleServiceAvailable()) ? 'ANDROID' : webCaptcha;
}
