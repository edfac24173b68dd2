import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { asForm, asUpload } from './headers';
import { harmonyIotClient, harmonyUserClient } from './hostClients';
import type { IHttpClient } from './IHttpClient';

/** Requests of the services, which the host carries. Replies are envelopes or their JSON text. */
export const userRequests: IHttpClient = {
  ...harmonyUserClient,
  get: (path, params = {}, headers) => host.userGet(path, params, { params, ...asForm(headers) }),
  postImages: (path, images, params = {}, headers) =>
    host.userPostImages(path, images, params, asUpload(headers)),
};

/** The same for the IoT API. Without options the host itself decides how a request is encoded. */
export const iotRequests: IHttpClient = {
  ...harmonyIotClient,
  get: (path, params = {}) => host.iotGet(path, params, {}),
  postJson: (path, data: object = {}) => host.iotPostJson(path, data, {}),
  putJson: (path, data = {}) => host.iotPutJson(path, data, {}),
};
