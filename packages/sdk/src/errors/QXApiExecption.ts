export enum ResponseErrorType {
  /** The request failed without a usable code. */
  NetworkError = 1,
  /** The server, the host or the transport reported a code. */
  ApiError = 2,
  /** The client itself found a problem, told by a `CustomErrorCode`. */
  CustomError = 3,
  UnKnown = 4,
  AppleAuthError = 5,
  WechatAuthError = 6,
  FacebookAuthError = 7,
  GoogleAuthError = 8,
  CTIDAuthError = 9,
  HuaweiAuthError = 10,
}

/**
 * The code of an error: a number from the account and user API or from the client, a text from the IoT API, undefined
 * when the server sent none.
 */
export type FailureCode = number | string | undefined;

/** The error that repositories reject with. */
export class QXApiExecption {
  constructor(
    readonly type: ResponseErrorType,
    readonly code: FailureCode,
    readonly msg: string | undefined,
  ) {}
}

const failureOf = (type: ResponseErrorType) => (message: string | undefined, code: FailureCode) =>
  new QXApiExecption(type, code, message);

export const createNetworkErrorByMessage = failureOf(ResponseErrorType.NetworkError);
export const createApiErrorByMessage = failureOf(ResponseErrorType.ApiError);
export const createCustomErrorByMessage = failureOf(ResponseErrorType.CustomError);
export const createAppleAutchErrorByMessage = failureOf(ResponseErrorType.AppleAuthError);
export const creatWechatAutchErrorByMessage = failureOf(ResponseErrorType.WechatAuthError);
export const createFacebookAutchErrorByMessage = failureOf(ResponseErrorType.FacebookAuthError);
export const createGoogleAutchErrorByMessage = failureOf(ResponseErrorType.GoogleAuthError);
export const createCTIDAutchErrorByMessage = failureOf(ResponseErrorType.CTIDAuthError);
export const createHuaweiAutchErrorByMessage = failureOf(ResponseErrorType.HuaweiAuthError);
