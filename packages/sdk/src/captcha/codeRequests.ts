import { VerifyCodePlatform, VerifyCodeRequestType } from '../account/enums';
import { GetVerificationCodeParam } from '../account/GetVerificationCodeParam';
import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { LocalizedCountry } from '../region/LocalizedCountry';
import type { AFSCallback, CaptchaResult } from './CaptchaResult';

/**
 * Told of each outcome; there can be several, since the slider captcha stays open after an error. No error means that
 * the user cancelled.
 */
export type CodeCompletion = (isSent: boolean, error: unknown, param: GetVerificationCodeParam) => void;

export type Progress = (isWaiting: boolean) => void;

export type RequestedCode = Omit<GetVerificationCodeParam, 'password' | 'region' | `set${string}`> & {
  region: LocalizedCountry;
};

/** A country of which only these two are known, or not even they. */
export const countryOf = (abbr = '', code = ''): LocalizedCountry => ({
  ...{ abbr, code, region: '', name: '', spell: '' },
  mobileCodeAuthEnabled: false,
  mobilePwdAuthEnabled: false,
  emailCodeAuthEnabled: false,
  emailPwdAuthEnabled: false,
});

/** The same request again. A password in the record belongs to another step. */
export function sameCode({
  password,
  region = countryOf(),
  ...code
}: GetVerificationCodeParam): RequestedCode {
  return { ...code, region };
}

interface Way {
  captcha(country: LocalizedCountry, done: AFSCallback, progress?: Progress): void;
  send(code: RequestedCode, captcha: CaptchaResult): Promise<unknown>;
}

/** Requests for codes by one way to the cloud, each behind a captcha. They share one record, which pages hand on. */
export function codeRequests({ captcha, send }: Way) {
  const param = new GetVerificationCodeParam();

  return (code: RequestedCode, done: CodeCompletion, progress?: Progress): void => {
    Object.assign(param, code);
    if (code.codeType === VerifyCodeRequestType.CONNECT && code.platform === VerifyCodePlatform.No) {
      const { CONNECT_VERIFICATION_CODE_NO_PLATFORM } = CustomErrorCode;
      done(false, createCustomErrorByMessage('', CONNECT_VERIFICATION_CODE_NO_PLATFORM), param);
      return;
    }

    const onCaptcha: AFSCallback = async (isPassed, result, captchaError) => {
      if (!isPassed || !result) {
        done(false, captchaError, param);
        return;
      }
      progress?.(true);
      const refusal = await send(code, result).then(
        () => undefined,
        error => ({ error }),
      );
      progress?.(false);
      if (refusal) done(false, refusal.error, param);
      else done(true, null, param);
    };
    captcha(code.region, onCaptcha, progress);
  };
}
