import type { IHttpClient, Reply } from '../../http/IHttpClient';

/** Which notices a user receives, and the devices that send none. */
export interface MessengerSwitches {
  deviceNotificationSwitch: boolean;
  deviceWarningSwitch: boolean;
  shareSwitch: boolean;
  systemSwitch: boolean;
  marketingSwitch: boolean;
  forbiddenDeviceDuids: string[];
}

export class IotMessageSetApi {
  constructor(private readonly httpClient: IHttpClient) {}

  putMessengerConfig({ forbiddenDeviceDuids, ...switches }: MessengerSwitches): Reply {
    const texts = Object.fromEntries(Object.entries(switches).map(([name, isOn]) => [name, String(isOn)]));
    return this.httpClient.putJson('/user/config/messenger', { ...texts, forbiddenDeviceDuids });
  }

  getMessengerConfig(): Reply {
    return this.httpClient.get('/user/config/messenger');
  }
}
