import { BindThirdPlatformParam } from '../account/BindThirdPlatformParam';
import { GetVerificationCodeParam } from '../account/GetVerificationCodeParam';
import { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import { CustomErrorCode } from '../errors/clientErrorCodes';
import { createCustomErrorByMessage } from '../errors/QXApiExecption';
import type { AFSCallback, CaptchaResult } from './CaptchaResult';
import type { CodeSender } from './CodeSender';

/**
 * The purpose of a code and its recipient. The fields of the third party are set when the code links a third-party
 * account.
 */
export type RequestedCode = Pick<
  GetVerificationCodeParam,
  'isPhoneType' | 'codeType' | 'region' | 'userName'
> &
  Partial<BindThirdPlatformParam>;

/**
 * Called for each outcome; there can be several, since the slider captcha stays open after an error. When the code
 * wasn't sent and there is no error, the user cancelled.
 */
export type CodeCompletion = (isSent: boolean, error: unknown, param: GetVerificationCodeParam) => void;

export type Progress = (isWaiting: boolean) => void;

type Captcha = (country: { abbr: string }, done: AFSCallback, progress?: Progress) => void;

/**
 * Returns a function that runs a captcha and then requests a code. All its requests fill the same record, which pages
 * pass on.
 */
export function codeRequests(captcha: Captcha, sender: () => CodeSender) {
  const param = new GetVerificationCodeParam();

  return (requested: RequestedCode, done: CodeCompletion, progress?: Progress): void => {
    const code = { ...new BindThirdPlatformParam(), ...requested };
    // The record may hold a password that the user typed in an earlier step: it stays.
    Object.assign(param, code, { password: param.password });
    if (code.codeType === VerifyCodeRequestType.CONNECT && !code.platform) {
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
      const refusal = await send(sender(), code, result).then(
        () => undefined,
        error => ({ error }),
      );
      progress?.(false);
      if (refusal) done(false, refusal.error, param);
      else done(true, null, param);
    };
    captcha({ abbr: code.region?.abbr ?? '' }, onCaptcha, progress);
  };
}

function send(sender: CodeSender, code: RequestedCode, captcha: CaptchaResult): Promise<unknown> {
  const { isPhoneType, codeType: type, region, userName, platform = VerifyCodePlatform.No } = code;
  const { abbr: country = '', code: countryCode = '' } = region ?? {};
  return isPhoneType
    ? sender.sendSmsVerifyCode(country, countryCode, type, userName, captcha, platform)
    : sender.emailVerifyCode(type, userName, captcha, platform, country);
}
