import {
  AppleAuthErrorCode,
  CTIDAuthErrorCode,
  FacebookAuthErrorCode,
  GoogleAuthErrorCode,
  HuaweiAuthErrorCode,
  WechatAuthErrorCode,
} from '../errors/authErrorCodes';
import {
  createAppleAutchErrorByMessage,
  createCTIDAutchErrorByMessage,
  createFacebookAutchErrorByMessage,
  createGoogleAutchErrorByMessage,
  createHuaweiAutchErrorByMessage,
  creatWechatAutchErrorByMessage,
  type FailureCode,
  type QXApiExecption,
} from '../errors/QXApiExecption';
import { recordInMessage } from '../errors/recordInMessage';
import { Platform } from '../host/Platform';
import { isHarmony } from '../platform/platform';

const kinds = {
  [Platform.Apple]: [createAppleAutchErrorByMessage, AppleAuthErrorCode.ASAuthorizationErrorUnknown],
  [Platform.Wechat]: [creatWechatAutchErrorByMessage, WechatAuthErrorCode.ErrorUnknown],
  [Platform.Facebook]: [createFacebookAutchErrorByMessage, FacebookAuthErrorCode.ErrorUnknown],
  [Platform.Google]: [createGoogleAutchErrorByMessage, GoogleAuthErrorCode.ErrorUnknown],
  [Platform.CTID]: [createCTIDAutchErrorByMessage, CTIDAuthErrorCode.ErrorUnknown],
  [Platform.Huawei]: [createHuaweiAutchErrorByMessage, HuaweiAuthErrorCode.ErrorUnknown],
} as const;

interface Refusal {
  code?: unknown;
  message?: unknown;
}

/** Turns the host's failure to authorise into an error of that platform's type, with the host's code. */
export function authorisationError(platform: Platform, reason: unknown): QXApiExecption {
  const [create, unknownCode] = kinds[platform];
  const refusal: Refusal = typeof reason === 'object' && reason !== null ? reason : {};
  const record = platform === Platform.CTID && isHarmony() ? recordInMessage(refusal) : undefined;
  const told = record ?? refusal;
  if ('code' in told && 'message' in told) return create(told.message as string, told.code as FailureCode);

  if (platform === Platform.Huawei && typeof told.message === 'string') {
    const isNetwork = told.message.includes('Network error');
    return create(told.message, isNetwork ? HuaweiAuthErrorCode.ErrorNetwork : unknownCode);
  }
  return create('', unknownCode);
}
