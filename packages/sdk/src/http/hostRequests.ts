import { type HostRequestOptions, QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { asForm, asJson, asUpload } from './headers';
import type { Headers, Reply } from './IHttpClient';

/** Requests of the services, which the host carries. Replies are envelopes or their JSON text. */
type Request = (path: string, data?: unknown, headers?: Headers) => Reply;
/** The options go to the host unchanged: it decides the encoding when none is named. */
type PlainRequest = (...request: [path: string, data?: unknown, options?: HostRequestOptions]) => Reply;

export const userGet = (path: string, params?: object, headers?: Headers): Reply =>
  host.userGet(path, params, { params, ...asForm(headers) });
export const userPost: Request = (path, data, headers) => host.userPost(path, data, asForm(headers));
export const userPostJson: Request = (path, data, headers) => host.userPostJson(path, data, asJson(headers));
export const userPostImages = (path: string, images: string[], params?: object, headers?: Headers): Reply =>
  host.userPostImages(path, images, params, asUpload(headers));
export const userPut: Request = (path, data, headers) => host.userPut(path, data, asForm(headers));
export const userPutJson: Request = (path, data, headers) => host.userPutJson(path, data, asJson(headers));

export const iotGet: PlainRequest = (...request) => host.iotGet(...request);
export const iotPost: Request = (path, data, headers) => host.iotPost(path, data, asForm(headers));
export const iotPostJson: PlainRequest = (...request) => host.iotPostJson(...request);
export const iotPut: Request = (path, data, headers) => host.iotPut(path, data, asForm(headers));
export const iotPutJson: PlainRequest = (...request) => host.iotPutJson(...request);
