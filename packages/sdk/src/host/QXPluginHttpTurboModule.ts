import { lengthy, needed, online, quick } from '../limits/limits';
import { requiredModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface HostRequestOptions {
  params?: object;
  headers?: Record<string, string>;
}

/**
 * The envelope of an API, as an object or as JSON text. The client that sent the request decides whether to parse it.
 */
type HostReply = Promise<unknown>;

type Send = (path: string, data: object, options: HostRequestOptions) => HostReply;
type SendText = (path: string, jsonText: string, options: HostRequestOptions) => HostReply;

/**
 * Sends requests with the signed-in user's credentials. Pass `{}` for empty arguments: phones reject calls with missing
 * ones.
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
  /** The server's time in seconds. Null or undefined until a server has answered. */
  getTimestamp(): Promise<number | null | undefined>;
}

/** The cloud only answers a request to update a firmware once the device has begun. */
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
    getHttpHeaders: { ...needed, isRecord: true },
    getTimestamp: { ...quick, fallback: null },
  },
);
