import { config } from '../config';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { parseGMTDateToTimestamp } from '../http/parseGMTDateToTimestamp';
import { hostHeaders, standInHeaders } from '../http/pluginHeaders';

const accountHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: hostHeaders,
  onAnswer: headers => void tellServerTime(headers.get('Date') ?? undefined),
});

/**
 * The client for the account API. All account sources share it, so `changeBaseUrl` moves all of them to another data
 * centre.
 */
export const gereralAccountClient = new GeneralHttpClient(accountHttpInstance);

async function tellServerTime(date?: string) {
  try {
    await host.updateTimestamp(parseGMTDateToTimestamp(date));
  } catch {
    // The host keeps the time that it has. That is no reason to fail the request.
  }
}
