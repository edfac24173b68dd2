import { CaptchaType } from './CaptchaType';

/** The proof of a solved captcha, sent along with the request for a verification code. */
export interface CaptchaResult {
  type: CaptchaType;
  recaptcha: { token: string; platform: string } | null;
  intelligentCaptcha: { captchaVerifyParam: unknown } | null;
}

/** Receives the outcome of a captcha. When it wasn't passed and there is no error, the user cancelled. */
export type AFSCallback = (isPassed: boolean, result: CaptchaResult | null, error: unknown) => void;

/** The captcha that the cloud asks for, and its key. */
export interface CaptchaKeyResult {
  res: { type: CaptchaType; content: string };
  /** The base address for the captcha's page. */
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
