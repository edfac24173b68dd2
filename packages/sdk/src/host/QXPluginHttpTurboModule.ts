import { lengthy, online, quick } from '../limits/limits';
import { requiredModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface HostRequestOptions {
  params?: object;
  headers?: Record<string, string>;
}

/** An API's envelope, as an object or as its JSON text: the clients decide whether to parse it. */
export type HostReply = Promise<unknown>;

type Send = (path: string, data: object, options: HostRequestOptions) => HostReply;
type SendText = (path: string, jsonText: string, options: HostRequestOptions) => HostReply;

/**
 * Requests that the host sends with the signed-in user's credentials. What is empty is passed as `{}`: phones refuse
 * a call with fewer arguments.
 */
export interface SpecQXPluginHttpTurboModule {
  userGet: Send;
  userPost: Send;
  userPostV2: Send;
  userPostJson: Send;
  userPostJsonV3: SendText;
  userPostImages(path: string, images: string[], params: object, options: HostRequestOptions): HostReply;
  userPut: Send;
  userPutJson: Send;
  userDelete(path: string, options: HostRequestOptions): HostReply;
  iotGet: Send;
  iotPost: Send;
  iotPostJson: Send;
  iotPostJsonV2: SendText;
  iotPut: Send;
  iotPutJson: Send;
  iotDelete(path: string, options: HostRequestOptions): HostReply;
  accountGet: Send;
  accountPost: Send;
  accountPostJson: Send;
  getHttpHeaders?(): Promise<Record<string, string> | null | undefined>;
  updateTimestamp(seconds: number): unknown;
  /** Server time in seconds; nothing until a server has answered. */
  getTimestamp(): Promise<number | null | undefined>;
}

/** The cloud answers for a firmware when its device has begun with it. */
const firmwareOrOther = (path: string) => (path.startsWith('/ota/device/') ? lengthy : online);

export const QXPluginHttpTurboModule = hostContract(
  requiredModule<SpecQXPluginHttpTurboModule>('QXPluginHttpTurboModule'),
  {
    userGet: online,
    userPost: online,
    userPostV2: online,
    userPostJson: online,
    userPostJsonV3: online,
    userPostImages: lengthy,
    userPut: online,
    userPutJson: online,
    userDelete: online,
    iotGet: online,
    iotPost: firmwareOrOther,
    iotPostJson: online,
    iotPostJsonV2: online,
    iotPut: online,
    iotPutJson: online,
    iotDelete: online,
    accountGet: online,
    accountPost: online,
    accountPostJson: online,
    getHttpHeaders: { ...quick, isRecord: true },
    getTimestamp: { ...quick, fallback: null },
  },
);
