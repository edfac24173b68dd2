import { IotErrorCode } from '../errors/IotErrorCode';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import { BaseApi } from './BaseApi';
import { type IotApiResponse, isSuccessIot } from './envelopes';

export class BaseIotApi extends BaseApi {
  protected override transformResponse(reply: object): unknown {
    const envelope: IotApiResponse = reply;
    if (isSuccessIot(envelope)) return envelope.result;
    const { msg, code } = envelope.message ?? {};
    throw createApiErrorByMessage(msg ?? '', code || IotErrorCode.NETWORK_ERR);
  }
}
