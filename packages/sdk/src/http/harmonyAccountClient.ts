import { sentByHost } from './hostClients';
import type { IHttpClient } from './IHttpClient';

const notImplemented = () => Promise.reject('Not implemented');

/** The account API through the host, for callers outside. In this repository, the account API is called directly. */
export const harmonyAccountClient: Omit<IHttpClient, 'changeBaseUrl'> = {
  ...sentByHost('account'),
  postImages: notImplemented,
  put: notImplemented,
  putJson: notImplemented,
  delete: notImplemented,
};
