import { config } from '../config';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import type { Headers } from './IHttpClient';

/** Defaults, until the host provides the real values. */
export const standInHeaders: Headers = {
  header_appversion: '1.0.0',
  header_clientlang: 'zh-Hans',
  header_clientid: config.defaultHeaders.clientId,
  header_phonemodel: config.defaultHeaders.phoneModel,
  header_phonesystem: 'Android',
};

/**
 * Hosts that have none add nothing. One that fails or stays silent fails the request: under stand-ins the cloud would
 * take this phone for another.
 */
export const hostHeaders = async (): Promise<Headers> => (await host.getHttpHeaders?.()) ?? {};
