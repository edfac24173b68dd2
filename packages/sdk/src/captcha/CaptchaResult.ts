import { CaptchaType } from '../profile/enums';

/** What a solved captcha proves itself with; sent along with the request for a verification code. */
export interface CaptchaResult {
  type: CaptchaType;
  recaptcha: { token: string; platform: string } | null;
  intelligentCaptcha: { captchaVerifyParam: unknown } | null;
}

/** Gets the outcome of a captcha: an error only when something failed, none when the user cancelled. */
export type AFSCallback = (isPassed: boolean, result: CaptchaResult | null, error: unknown) => void;

/** Which captcha to run, and with what. */
export interface CaptchaKeyResult {
  res: { type: CaptchaType; content: string };
  /** Pages of the captcha load from here. */
  url: string;
}

export const sliderResult = (captchaVerifyParam: unknown): CaptchaResult => ({
  type: CaptchaType.INTELLIGENT_CAPTCHA,
  recaptcha: null,
  intelligentCaptcha: { captchaVerifyParam },
});

export const recaptchaResult = (token: string, platform: string): CaptchaResult => ({
  type: CaptchaType.RECAPTCHA,
  recaptcha: { token, platform },
  intelligentCaptcha: null,
});
