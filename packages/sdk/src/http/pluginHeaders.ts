import { config } from '../config';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import type { Headers } from './IHttpClient';

/** Default headers, for hosts that don't provide the real values. */
export const standInHeaders: Headers = {
  header_appversion: '1.0.0',
  header_clientlang: 'zh-Hans',
  header_clientid: config.defaultHeaders.clientId,
  header_phonemodel: config.defaultHeaders.phoneModel,
  header_phonesystem: 'Android',
};

/**
 * The host's headers for a request; none for hosts that lack the method. If the host fails to answer, the request fails
 * too: with default headers, the cloud would mistake this phone for another.
 */
export const hostHeaders = async (): Promise<Headers> => (await host.getHttpHeaders?.()) ?? {};
