import { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import type { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import type { LocalizedCountry } from '../region/LocalizedCountry';
import type { CodeCompletion, codeRequests, Progress } from './codeRequests';

/** The arguments that callers outside pass one by one, after the code's type and country. */
export type CodeFields = [
  userName: string,
  done: CodeCompletion,
  platform?: VerifyCodePlatform,
  platformInfo?: string,
  authCode?: string,
  bizSeq?: string,
  nickname?: string,
  avatar?: string,
  progress?: Progress,
];

export const requestByFields =
  (requestCode: ReturnType<typeof codeRequests>) =>
  (
    isPhoneType: boolean,
    codeType: VerifyCodeRequestType,
    region: LocalizedCountry,
    ...[
      userName,
      done,
      platform = VerifyCodePlatform.No,
      platformInfo = '',
      authCode = '',
      bizSeq = '',
      nickname = '',
      avatar = '',
      progress,
    ]: CodeFields
  ) =>
    requestCode(
      {
        isPhoneType,
        codeType,
        region,
        userName,
        platform,
        platformInfo,
        authCode,
        bizSeq,
        nickname,
        avatar,
      },
      done,
      progress,
    );
