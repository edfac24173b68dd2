import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import { VerifyCodePlatform } from '@norvane/sdk/src/account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { areAgreementsRenewed } from '@norvane/sdk/src/agreement/areAgreementsRenewed';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import type { UIService } from '../shell/UIService';

/** Checks a code that allows setting a new password. */
function validate(code: string, param: GetVerificationCodeParam): Promise<unknown> {
  const { isPhoneType, codeType, userName, region } = param;
  const account = getAccountRepository();
  const { abbr: country = '', code: countryCode = '' } = region ?? {};
  return isPhoneType
    ? account.validateSmsVerifyCode(countryCode, userName, codeType, code, country)
    : account.validateEmailVerifyCode(userName, codeType, code, country);
}

/** Signs in with a code, or links a third-party account with it, which also signs in. */
function signIn(
  account: AccountRepository,
  code: string,
  password: string | undefined,
  param: GetVerificationCodeParam,
): Promise<void> {
  const { isPhoneType, codeType, userName, platform, platformInfo, authCode, bizSeq, nickname, avatar } =
    param;
  const { abbr: country = '', code: countryCode = '' } = param.region ?? {};
  if (codeType !== VerifyCodeRequestType.CONNECT) {
    return isPhoneType
      ? account.loginByPhoneCode(country, countryCode, userName, code, password)
      : account.loginByEmailCode(country, countryCode, userName, code, password);
  }

  // Without a code, the third-party platform confirms the e-mail address. The cloud then gets it from the platform, so
  // it isn't sent.
  const address = code && userName;
  const binding = [platform, platformInfo, country, countryCode, address, code] as const;
  if (isPhoneType) return account.loginByPlatformBindPhone(...binding, authCode, bizSeq, password);
  const hasProfile = platform === VerifyCodePlatform.FACEBOOK || platform === VerifyCodePlatform.GOOGLE;
  return hasProfile
    ? account.loginByPlatformBindEmail(...binding, nickname, avatar, password)
    : account.loginByPlatformCNBindEmail(...binding, authCode, bizSeq, password);
}

interface Callbacks {
  /** Called instead of showing a toast, for pages that show the error themselves. */
  onError?(error: unknown): void;
  onSuccess?(): void;
}

/** Submits a code, and opens the next page if the cloud asks for more. */
export function useVerifyCodeSubmit(uiService: UIService) {
  return async function verifyCodeSubmit(
    code: string,
    password: string | undefined,
    param: GetVerificationCodeParam,
    { onError = uiService.showError, onSuccess }: Callbacks = {},
  ): Promise<void> {
    const isRecovery = param.codeType === VerifyCodeRequestType.FORGET_PASSWORD;
    try {
      if (isRecovery) await uiService.whileLoading(() => validate(code, param));
      else await uiService.signIn(account => signIn(account, code, password, param));
    } catch (error) {
      const refusal = codeOfError(error);
      if (refusal === ErrorCode.NORVANE_ALREADY_BIND_THIRD_PARTY_ACCOUNT) {
        // The code page below uses the same record. With this type, the next code requested there signs in to the
        // existing account.
        param.codeType = VerifyCodeRequestType.LOGIN;
        uiService.goTo('BindComplete', {
          code,
          getVerificationCodeParam: param,
          bindThirdPlatformParam: thirdPartyOf(param),
        });
      } else if (refusal === ErrorCode.NEED_SET_PASSWORD) {
        uiService.goTo('PasswordSetup', { getVerificationCodeParam: param, verificationCode: code });
      } else if (areAgreementsRenewed(error)) {
        uiService.showError(error);
      } else {
        onError(error);
      }
      return;
    }
    if (isRecovery) uiService.goTo('PasswordSetup', { resetPasswordParam: resetOf(param, code) });
    onSuccess?.();
  };
}

function resetOf({ isPhoneType, region, userName }: GetVerificationCodeParam, code: string) {
  return Object.assign(new ResetPasswordParam(), { isPhoneType, region, userName, code });
}

function thirdPartyOf(param: GetVerificationCodeParam) {
  const { platform, platformInfo, authCode, bizSeq, avatar, nickname } = param;
  const binding = { platform, platformInfo, authCode, bizSeq, avatar, nickname };
  return Object.assign(new BindThirdPlatformParam(), binding);
}
