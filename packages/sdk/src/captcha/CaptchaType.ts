export const CAPTCHA_TYPE_RECAPTCHA = 'RECAPTCHA';
export enum CaptchaType {
  /** The slider captcha. */
  INTELLIGENT_CAPTCHA = 'INTELLIGENT_CAPTCHA',
  RECAPTCHA = 'RECAPTCHA',
}
