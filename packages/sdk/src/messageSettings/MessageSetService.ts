import type { IotMessageSetApi, MessengerSwitches } from '../cloud/iot/IotMessageSetApi';
import { transformIotResponsePromise } from '../cloud/serviceReplies';

/** The switches as the cloud tells them. */
export interface MessengerConfig {
  systemSwitch: boolean;
  shareSwitch: boolean;
  marketingSwitch: boolean;
  /** JSON text of a list of device ids, though it is written as a list. */
  forbiddenDeviceDuids?: string;
}

export class MessageSetService {
  constructor(private readonly messageSetApi: IotMessageSetApi) {}

  putMessengerConfig(switches: MessengerSwitches): Promise<unknown> {
    return transformIotResponsePromise(this.messageSetApi.putMessengerConfig(switches));
  }

  getMessengerConfig(): Promise<MessengerConfig> {
    return transformIotResponsePromise(this.messageSetApi.getMessengerConfig());
  }
}
