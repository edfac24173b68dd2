import type { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import type { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import type { CaptchaResult } from './CaptchaResult';

/**
 * Sends verification codes. The account repository does so for people who aren't signed in, the profile repository for
 * the signed-in user.
 */
export interface CodeSender {
  sendSmsVerifyCode(
    country: string,
    countryCode: string,
    type: VerifyCodeRequestType,
    mobile: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
  ): Promise<unknown>;
  /** `country` tells which data centre sends the code. For a signed-in user the session does. */
  emailVerifyCode(
    type: VerifyCodeRequestType,
    email: string,
    captcha: CaptchaResult,
    platform: VerifyCodePlatform,
    country: string,
  ): Promise<unknown>;
}
