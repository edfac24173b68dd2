import { HuaweiAuthErrorCode } from '@norvane/sdk/src/errors/authErrorCodes';
import { CustomErrorCode } from '@norvane/sdk/src/errors/clientErrorCodes';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXApiExecption, ResponseErrorType } from '@norvane/sdk/src/errors/QXApiExecption';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import type { en } from '../strings/en';
import { say } from '../strings/localizationStrings';

type TextKey = keyof typeof en;

const serverTexts = new Map<unknown, TextKey>([
  [ErrorCode.OK, 'success'],
  [ErrorCode.NETWORK_ERROR, 'network_error'],
  [ErrorCode.BAD_GATEWAY, 'network_error'],
  [ErrorCode.UNAUTHORIZED, 'system_error'],
  [ErrorCode.FORBIDDEN, 'system_error'],
  [ErrorCode.NOT_FOUND, 'system_error'],
  [ErrorCode.FAIL, 'fail'],
  [ErrorCode.LESS_ARGUMENT, 'illegal_request'],
  [ErrorCode.WRONG_ARGUMENT, 'illegal_request'],
  [ErrorCode.WRONG_SIG, 'illegal_request'],
  [ErrorCode.MALFORMED_NUMBER, 'phone_number_is_not_correct'],
  [ErrorCode.MALFORMED_EMAIL, 'email_malformed'],
  [ErrorCode.MALFORMED_NUMBER_EMAIL, 'phone_number_is_not_correct'],
  [ErrorCode.WRONG_VERIFICATION_CODE, 'wrong_captcha'],
  [ErrorCode.MALFORMED_PASSWORD, 'illegal_pwd'],
  [ErrorCode.USER_EXISTED, 'user_exists'],
  [ErrorCode.USER_NOT_EXISTED, 'user_not_exists'],
  [ErrorCode.COUNTRY_NOT_EXISTED, 'phone_number_is_not_correct'],
  [ErrorCode.ILLEGAL_TOKEN, 'login_session_expired'],
  [ErrorCode.EXPIRE_TOKEN, 'login_session_expired'],
  [ErrorCode.USER_PWD_ERROR, 'password_error'],
  [ErrorCode.PWD_ERROR, 'password_error2'],
  [ErrorCode.PWD_SAME, 'password_error3'],
  [ErrorCode.WRONG_EMAIL_CODE, 'wrong_captcha'],
  [ErrorCode.PHONE_BIND_DUPLICATE, 'error_phone_binded'],
  [ErrorCode.PHONE_BINDED, 'error_phone_binded'],
  [ErrorCode.EMAIL_BIND_DUPLICATE, 'error_email_binded'],
  [ErrorCode.EMAIL_BINDED, 'error_email_binded'],
  [ErrorCode.PHONE_NOT_BINDED, 'error_phone_not_binded'],
  [ErrorCode.EMAIL_NOT_BINDED, 'error_email_not_binded'],
  [ErrorCode.PHONE_NOT_BINDED_2, 'error_phone_is_unbinded'],
  [ErrorCode.EMAIL_NOT_BINDED_2, 'error_email_is_unbinded'],
  [ErrorCode.AGREEMENT_OUTDATE, 'need_agreement'],
  [ErrorCode.AGREEMENT_ERROR, 'need_agreement'],
  [ErrorCode.VERIFICATION_CODE_LIMIT, 'code_limit'],
  [ErrorCode.VERIFICATION_CODE_EMAIL_LIMIT, 'code_limit'],
  [ErrorCode.ILLEGAL_NICKNAME, 'error_3012'],
  [ErrorCode.CHANGE_NICKNAME_FORBIDDEN, 'error_3013'],
  [ErrorCode.SHARED_WITH_SELF, 'error_3014'],
  [ErrorCode.INPUT_EXCEED_LIMIT, 'error_3015'],
  [ErrorCode.IMAGE_FORMAT_LIMIT, 'error_3016'],
  [ErrorCode.IMAGE_NUM_LIMIT, 'error_3017'],
  [ErrorCode.IMAGE_SIZE_LIMIT, 'error_3018'],
  [ErrorCode.UNKNOWN_ERROR, 'unknown_error'],
  [ErrorCode.ILLEGAL_REQUEST, 'illegal_request'],
  [ErrorCode.REQUEST_TOO_OFTEN, 'too_often'],
  [ErrorCode.THIRD_PARTY_ACCOUNT_ALREADY_BIND_NORVANE, 'u_third_party_account_already_bind'],
  [ErrorCode.NORVANE_ALREADY_BIND_THIRD_PARTY_ACCOUNT, 'u_third_party_account_already_bind'],
  [ErrorCode.EMAIL_UNBIND_HAS_FACEBOOK_PLATFORM, 'u_unbind_email_facebook_binded_error'],
  [ErrorCode.EMAIL_UNBIND_HAS_GOOGLE_PLATFORM, 'u_unbind_email_google_binded_error'],
  [ErrorCode.AUTHORIZATION_CODE_HAS_EXPIRED, 'authorization_code_has_expired'],
  [ErrorCode.REGION_DOES_NOT_SUPPORT, 'region_not_support'],
  [ErrorCode.ACCOUNT_CANCELLATION_IN_PROGRESS, 'error_3030'],
  [ErrorCode.PRC_LOCALE_LIMIT_ERROR, 'u_prc_locale_limit_error'],
  [ErrorCode.USERINFO_ERR_INPUT_CONTAINS_ILLEGAL_INFO, 'u_userinfo_err_input_contains_illegal_info'],
  [ErrorCode.CAPTCHA_CHECK_FAIL, 'verification_fail'],
  [ErrorCode.LOGIN_HAS_BEEN_LOCKED, 'login_has_been_locked'],
]);

const clientTexts = new Map<unknown, TextKey>([
  [CustomErrorCode.AFS_ERROR, 'afs_error'],
  [CustomErrorCode.GFS_ERROR, 'afs_error'],
  [CustomErrorCode.AGREEMENT_NO_COUNTRY, 'agreement_no_country'],
  [CustomErrorCode.CONNECT_VERIFICATION_CODE_NO_PLATFORM, 'connect_verifictaion_code_no_platform'],
  [CustomErrorCode.APP_QXAuthTurboModule_NO_EXIST, 'app_qxauthturbomodule_no_exist'],
]);

/** The host's code for a missing app of China's national network identity. */
const identityAppMissing = 'C0412002';

const authorisationErrors = [
  ResponseErrorType.AppleAuthError,
  ResponseErrorType.WechatAuthError,
  ResponseErrorType.FacebookAuthError,
  ResponseErrorType.GoogleAuthError,
  ResponseErrorType.CTIDAuthError,
  ResponseErrorType.HuaweiAuthError,
];

function textKey(error: unknown): TextKey {
  if (!(error instanceof QXApiExecption)) return 'network_error2';
  const { type, code } = error;
  if (authorisationErrors.includes(type)) {
    if (code === identityAppMissing) return 'platform_ctid_no_install';
    const isOffline =
      type === ResponseErrorType.HuaweiAuthError && codeOfError(error) === HuaweiAuthErrorCode.ErrorNetwork;
    return isOffline ? 'network_error2' : 'auth_fail';
  }
  // Sign-in's requests go straight to the server, whose codes are numbers. A code that is a text was not sent by the
  // server, even if it consists of digits.
  if (type === ResponseErrorType.ApiError) return serverTexts.get(code) ?? 'network_error2';
  if (type === ResponseErrorType.CustomError) return clientTexts.get(code) ?? 'network_error2';
  return 'network_error2';
}

/** Whether trying again may help, because the cloud hasn't judged the request. */
export const isNetworkFailure = (error: unknown): boolean =>
  ['network_error', 'network_error2'].includes(textKey(error));

/** The message for the user about any error. */
export const parseMsgByErro = (error: unknown): Wording => say(textKey(error));
