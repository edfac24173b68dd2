import { config } from '../config';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { tellHost } from '../host/tellHost';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { parseGMTDateToTimestamp } from '../http/parseGMTDateToTimestamp';
import { hostHeaders, standInHeaders } from '../http/pluginHeaders';

const accountHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: hostHeaders,
  onAnswer(headers) {
    tellHost(() => host.updateTimestamp(parseGMTDateToTimestamp(headers.get('Date') ?? undefined)));
  },
});

/**
 * The client for the account API. All account sources share it, so `changeBaseUrl` moves all of them to another data
 * centre.
 */
export const gereralAccountClient = new GeneralHttpClient(accountHttpInstance);
