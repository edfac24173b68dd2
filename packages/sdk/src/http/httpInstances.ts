/*
 * Creates the shared HTTP instances for the account, mall, user and IoT APIs. Fixed headers are
 * given once, while `finalHeaders` supplies what can change between requests: the host's own
 * values, the token or a signature. Login data is read inside those functions and not when the
 * module loads, so a later sign-in takes effect without building the instances again.
 */
import { config } from '../config';
import { generateRandomLetterString } from '../crypto/generateRandomLetterString';
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { HttpInstance } from './HttpInstance';
import type { Headers } from './IHttpClient';
import { iotAuthorization } from './iotSignature';
import { loginState } from './loginState';
import { parseGMTDateToTimestamp } from './parseGMTDateToTimestamp';

/** Until the host names the real ones. */
const standInHeaders: Headers = {
  header_appversion: '1.0.0',
  header_clientlang: 'zh-Hans',
  header_clientid: config.defaultHeaders.clientId,
  header_phonemodel: config.defaultHeaders.phoneModel,
  header_phonesystem: 'Android',
};

const hostHeaders = async () => (await host.getHttpHeaders?.()) ?? {};

/** The account API of the chosen data centre. Every account source shares it, so one switch reaches them all. */
export const accountHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: hostHeaders,
  // The answer doesn't wait for the host to take the time. Dropping the promise is possible
  // because `tellServerTime` catches its own failures.
  onAnswer: headers => void tellServerTime(headers.get('Date') ?? undefined),
});

async function tellServerTime(date?: string) {
  try {
    await host.updateTimestamp(parseGMTDateToTimestamp(date));
  } catch {
    // The host then keeps the time it has; the answer is good all the same.
  }
}

export const mallHttpInstance = new HttpInstance({
  baseURL: config.mallApi,
  headers: standInHeaders,
  finalHeaders: hostHeaders,
});

export const userHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: () => ({ Authorization: loginState().getToken() }),
});

export const iotHttpInstance = new HttpInstance({
  baseURL: config.iotApi,
  headers: {
    'X-IOTSDK-VERSION': '2.0.0',
    'X-APP-NAME': config.defaultHeaders.appName,
    'X-APP-VERSION-CODE': '110',
    'X-APP-VERSION-NAME': '5.0.0',
    'User-Agent': 'UA=QXSDKHM/2.0.0',
  },
  // The signature covers the body as encoded for its content type: sorted pairs for a form, JSON
  // for other objects. `Content-Type` must therefore be in `headers` before this runs.
  finalHeaders({ url, params, data }, headers) {
    // Spreading undefined adds nothing, so the fields remain strings when there is no IoT user.
    const user = { u: '', s: '', h: '', ...loginState().getIotUser() };
    // Made once per call, because the header states the same nonce and time that its MAC covers.
    // The time is in whole seconds: 1700000000999 ms gives 1700000000.
    const moment = { nonce: generateRandomLetterString(6), seconds: Math.floor(Date.now() / 1000) };
    return {
      'X-UID': user.u,
      Authorization: iotAuthorization(
        user,
        { url, params, data, contentType: headers.get('Content-Type') },
        moment,
      ),
    };
  },
});
