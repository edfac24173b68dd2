import { IotErrorType } from '../errors/IotErrorType';
import { type FailureCode, ResponseErrorType } from '../errors/QXApiExecption';
import { recordInMessage } from '../errors/recordInMessage';
import type { Reply } from '../http/IHttpClient';
import { QXLog } from '../log/QXLog';
import { withoutNulls } from '../text/withoutNulls';
import type { IotApiResponse, UserApiResponse } from './envelopes';
import { failureOf } from './failure';

/** The error that a service rejects with. */
export interface ServiceError {
  type: ResponseErrorType | IotErrorType;
  /** 1 when no usable code came back. */
  code: FailureCode;
  msg?: string;
}

type Envelope = UserApiResponse & IotApiResponse;

/** The differences between the APIs' answers. */
interface Api {
  name: string;
  /** The function that reads them, as the log names it. */
  reader: string;
  isSuccess(envelope: Envelope): boolean;
  payload: 'data' | 'result';
  types: Record<'ApiError' | 'CustomError', ServiceError['type']>;
  /** Whether a complete error record from the host is passed on unchanged. */
  keepsHostFailure: boolean;
}

const userApi: Api = {
  name: 'UserApiResponseWrapper',
  reader: 'transformResponsePromise',
  // Some hosts hand the code over as a text.
  isSuccess: ({ code }) => Number(code) === 200,
  payload: 'data',
  types: ResponseErrorType,
  keepsHostFailure: false,
};

const iotApi: Api = {
  name: 'IotApiResponseWrapper',
  reader: 'transformIotResponsePromise',
  isSuccess: ({ success }) => Boolean(success),
  payload: 'result',
  types: IotErrorType,
  keepsHostFailure: true,
};

/** Unwraps a reply of the user or account API, or rejects with a `ServiceError`. */
export const transformResponsePromise = <Data>(reply: Reply<Data>) =>
  payloadOf(userApi, reply) as Promise<Data>;

/** Unwraps a reply of the IoT API, or rejects with a `ServiceError`. */
export const transformIotResponsePromise = <Data>(reply: Reply<Data>) =>
  payloadOf(iotApi, reply) as Promise<Data>;

/** Rejects a refusal like `read`, but resolves with the whole reply: callers outside look into its envelope. */
export async function wholeReply(reply: Reply, read: typeof transformResponsePromise): Promise<unknown> {
  await read(reply);
  return reply;
}

async function payloadOf(api: Api, reply: Promise<unknown>): Promise<unknown> {
  const envelope = await reply
    .then(answer => envelopeOf(api, answer))
    .catch(reason => Promise.reject(hostFailure(api, reason)));
  if (api.isSuccess(envelope)) return withoutNulls(envelope[api.payload]);
  const { code, msg, message } = envelope;
  // The IoT API may tell the reason in either place.
  QXLog.error(`${api.name} error:`, { code: code ?? message?.code, msg: msg ?? message?.msg });
  throw { type: api.types.ApiError, code: code ?? 1, msg } satisfies ServiceError;
}

/**
 * Reads a reply into an envelope. A text that isn't JSON counts as a refusal without a code. Fails when the reply is
 * empty.
 */
function envelopeOf({ reader }: Api, reply: unknown): Envelope {
  let envelope = reply;
  if (typeof reply === 'string') {
    try {
      envelope = JSON.parse(reply);
    } catch {
      QXLog.warn(`${reader}方法 解析返回数据出错:`);
    }
  }
  if (envelope === null || envelope === undefined) throw new Error('The reply is empty');
  return envelope;
}

function hostFailure(api: Api, reason: unknown): unknown {
  const failure = failureOf(reason);
  QXLog.error('wrapperCustomError ApiResponse', failure);
  const told = recordInMessage(failure);
  if (api.keepsHostFailure && told && 'code' in told && 'msg' in told) return told;
  QXLog.warn('自定义错误', failure);
  if (failure.message && !told) QXLog.warn('wrapperCustomError 方法中json解析错误');
  const msg = told?.code ? `自定义错误[${told.code}]` : '自定义错误';
  return { type: api.types.CustomError, code: 1, msg } satisfies ServiceError;
}
