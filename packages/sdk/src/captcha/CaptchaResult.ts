import type { CaptchaType } from '../profile/enums';

/** What a solved captcha proves itself with. The cloud reads the fields of the captcha that it asked for. */
export type CaptchaResult = Readonly<Record<string, unknown>>;

/** Which captcha to run, and with what. */
export interface CaptchaKeyResult {
  res: { type: CaptchaType; content: string };
  /** Pages of the captcha load from here. */
  url: string;
}
