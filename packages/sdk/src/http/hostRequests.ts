import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { asForm, asUpload } from './headers';
import { harmonyIotClient, harmonyUserClient } from './hostClients';
import type { IHttpClient } from './IHttpClient';

/** The services' client for the user API. The host sends the requests; replies are envelopes or their JSON text. */
export const userRequests: IHttpClient = {
  ...harmonyUserClient,
  get: (path, params = {}, headers) => host.userGet(path, params, { params, ...asForm(headers) }),
  postImages: (path, images, params = {}, headers) =>
    host.userPostImages(path, images, params, asUpload(headers)),
};

/** The services' client for the IoT API. Without options, the host chooses how to encode a request. */
export const iotRequests: IHttpClient = {
  ...harmonyIotClient,
  get: (path, params = {}) => host.iotGet(path, params, {}),
  postJson: (path, data: object = {}) => host.iotPostJson(path, data, {}),
  putJson: (path, data = {}) => host.iotPutJson(path, data, {}),
};
