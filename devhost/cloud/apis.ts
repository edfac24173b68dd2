import { isSuccess, isSuccessIot, isSuccessMall } from '../../packages/sdk/src/cloud/envelopes';
import { accountApi } from './accountApi';
import type { Endpoints } from './CloudRequest';
import { iotApi } from './iotApi';
import { mallApi } from './mallApi';
import type { Refusal } from './Refusal';
import { userApi } from './userApi';

/** The endpoints of an API, and the envelope for their answers. */
export interface Api {
  endpoints: Endpoints;
  accept(answer: unknown): object;
  refuse(refusal: Refusal): object;
  isAccepted(answer: object): boolean;
}

const userEnvelope = {
  accept: (data: unknown) => ({ code: 200, msg: 'success', data }),
  refuse: ({ code, message }: Refusal) => ({ code, msg: message }),
  isAccepted: isSuccess,
};
/** The account API. Each data centre has one. */
export const account: Api = { endpoints: accountApi, ...userEnvelope };

/** The APIs by the prefix of their addresses. */
export const apis: Record<string, Api> = {
  cn: account,
  us: account,
  eu: account,
  ru: account,
  test: account,
  user: { endpoints: userApi, ...userEnvelope },
  mall: {
    endpoints: mallApi,
    accept: answer => ({ error_code: 0, ...(answer as object) }),
    refuse: ({ code, message }) => ({ error_code: code, error_msg: message }),
    isAccepted: isSuccessMall,
  },
  iot: {
    endpoints: iotApi,
    accept: result => ({ success: true, result }),
    // Services read `code` and `msg`, repositories read `message`.
    refuse: ({ code, message }) => ({ success: false, code, msg: message, message: { code, msg: message } }),
    isAccepted: isSuccessIot,
  },
};
