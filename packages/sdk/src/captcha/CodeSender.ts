import type { VerifyCodePlatform, VerifyCodeRequestType } from '../account/enums';
import type { CaptchaResult } from './CaptchaResult';

/** The account repository sends codes to anybody, the profile repository to the signed-in user. */
export interface CodeSender {
  sendSmsVerifyCode(
    country: string,
    countryCode: string,
    type: VerifyCodeRequestType,
    mobile: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
  ): Promise<unknown>;
  /** The country whose data centre sends it, where that isn't clear from the session. */
  emailVerifyCode(
    type: VerifyCodeRequestType,
    email: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
    country: string,
  ): Promise<unknown>;
}
