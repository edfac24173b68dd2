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

/** The account API of the chosen data centre. Every account source shares it, so one switch reaches them all. */
export const gereralAccountClient = new GeneralHttpClient(accountHttpInstance);

async function tellServerTime(date?: string) {
  try {
    await host.updateTimestamp(parseGMTDateToTimestamp(date));
  } catch {
    // The host then keeps the time it has; the answer is good all the same.
  }
}
