import type { VerifyCodePlatform, VerifyCodeRequestType } from '../account/enums';
import type { CaptchaResult } from './CaptchaResult';

interface CodeRequest {
  type: VerifyCodeRequestType;
  /** The third party whose account the code binds, if any. */
  platform: VerifyCodePlatform;
  captcha: CaptchaResult;
}

export interface SmsCodeRequest extends CodeRequest {
  country: string;
  countryCode: string;
  mobile: string;
}

export interface EmailCodeRequest extends CodeRequest {
  email: string;
}

/** The account repository sends codes to anybody, the profile repository to the signed-in user. */
export interface CodeSender {
  sendSmsVerifyCode(request: SmsCodeRequest): Promise<unknown>;
  /** The country whose data centre sends it, where that isn't clear from the session. */
  emailVerifyCode(request: EmailCodeRequest, country: string): Promise<unknown>;
}
