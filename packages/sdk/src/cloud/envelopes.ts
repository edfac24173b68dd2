import type { FailureCode } from '../errors/QXApiExecption';

/** An answer of the account API or the user API. */
export interface UserApiResponse {
  /** An `ErrorCode`; 200 is success. */
  code?: FailureCode;
  msg?: string;
  data?: unknown;
}

/** An answer of the IoT API. An error's code and text are in `message`, or in `code` and `msg` beside it. */
export interface IotApiResponse {
  success?: boolean;
  result?: unknown;
  message?: { code?: FailureCode; msg?: string };
  code?: FailureCode;
  msg?: string;
}

/** An answer of the mall API. Its data are further fields beside the code. */
export interface MallApiResponse {
  /** 0 is success. */
  error_code?: number;
}

export const isSuccess = (reply: UserApiResponse) => reply.code === 200;
export const isSuccessIot = (reply: IotApiResponse) => reply.success === true;
export const isSuccessMall = (reply: MallApiResponse) => reply.error_code === 0;
