import type { FailureCode } from '../errors/QXApiExecption';

/** How the account and the user API answer. */
export interface UserApiResponse {
  /** An `ErrorCode`; 200 is success. */
  code?: FailureCode;
  msg?: string;
  data?: unknown;
}

/** How the IoT API answers. A failure is told in `message`, or in `code` and `msg` beside it. */
export interface IotApiResponse {
  success?: boolean;
  result?: unknown;
  message?: { code?: FailureCode; msg?: string };
  code?: FailureCode;
  msg?: string;
}

/** How the mall API answers; its data stand beside the code. */
export interface MallApiResponse {
  /** 0 is success. */
  error_code?: number;
}

export const isSuccess = (reply: UserApiResponse) => reply.code === 200;
export const isSuccessIot = (reply: IotApiResponse) => reply.success === true;
export const isSuccessMall = (reply: MallApiResponse) => reply.error_code === 0;
