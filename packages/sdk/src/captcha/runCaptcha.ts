import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { type AFSCallback, type CaptchaKeyResult, recaptchaResult } from './CaptchaResult';
import { CaptchaType } from './CaptchaType';
import { captchaPlatform, webCaptcha } from './captchaPlatform';
import { GFS } from './recaptcha/GFS';
import { AFS } from './slider/AFS';

export interface CaptchaRequest {
  countryAbbr: string;
  /** The protected action, by its name in the vendor's statistics. */
  action: 'login' | 'other';
  getCaptchaKey(platform: string): Promise<CaptchaKeyResult>;
  done: AFSCallback;
  /**
   * Returns false once the page that asked has closed. The captcha is then cancelled, and never shown over the next
   * page.
   */
  isWanted?(): boolean;
  /** Receives a function that cancels the captcha that is showing. */
  onShow?(cancel: () => void): void;
  /**
   * Called with true when the user has to wait, and with false when that is over. While the slider is showing, nobody
   * has to wait.
   */
  progress?(isWaiting: boolean): void;
}

/** Runs the captcha that the cloud asks for. If it can't be shown, `done` is called once, with an error. */
export async function runCaptcha(request: CaptchaRequest): Promise<void> {
  const { countryAbbr, action, getCaptchaKey, isWanted = () => true, onShow = () => {}, progress } = request;
  const done: AFSCallback = (...outcome) =>
    isWanted() ? request.done(...outcome) : request.done(false, null, null);
  let platform: string;
  let key: CaptchaKeyResult;
  progress?.(true);
  try {
    platform = await captchaPlatform(countryAbbr);
    key = await getCaptchaKey(platform);
  } catch (error) {
    progress?.(false);
    done(false, null, error);
    return;
  }
  progress?.(false);
  if (!isWanted()) {
    done(false, null, null);
    return;
  }

  const { type, content } = key.res;
  if (type === CaptchaType.INTELLIGENT_CAPTCHA && content) {
    onShow(AFS.show(content, done));
    return;
  }
  if (type !== CaptchaType.RECAPTCHA || !content) {
    done(
      false,
      null,
      createCustomErrorByMessage('The cloud asks for no known captcha', CustomErrorCode.AFS_ERROR),
    );
    return;
  }

  progress?.(true);
  const finish: AFSCallback = (...outcome) => {
    progress?.(false);
    done(...outcome);
  };
  if (platform === webCaptcha) onShow(GFS.show(content, key.url, action, finish));
  else nativeRecaptcha(content, platform, finish);
}

async function nativeRecaptcha(siteKey: string, platform: string, finish: AFSCallback): Promise<void> {
  let token: string;
  try {
    if (!QXAuthTurboModule) {
      throw createCustomErrorByMessage('The host has no captcha of its own', CustomErrorCode.GFS_ERROR);
    }
    token = await QXAuthTurboModule.recaptchaWithGoogleService(siteKey);
    if (!token) throw createCustomErrorByMessage('The host got no token', CustomErrorCode.GFS_ERROR);
  } catch (error) {
    finish(false, null, error);
    return;
  }
  finish(true, recaptchaResult(token, platform), null);
}
