import { config } from '../config';
import { generateRandomLetterString } from '../crypto/generateRandomLetterString';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { iotAuthorization } from '../http/iotSignature';
import { general } from './editions/general';
import { getUserService } from './getUserService';

const iotHttpInstance = new HttpInstance({
  baseURL: config.iotApi,
  headers: {
    'X-IOTSDK-VERSION': '2.0.0',
    'X-APP-NAME': config.defaultHeaders.appName,
    'X-APP-VERSION-CODE': '110',
    'X-APP-VERSION-NAME': '5.0.0',
    'User-Agent': 'UA=QXSDKHM/2.0.0',
  },
  finalHeaders({ url, params, data }, headers) {
    const user = { u: '', s: '', h: '', ...getUserService(general).getIotUser() };
    const request = { url, params, data, contentType: headers.get('Content-Type') };
    const moment = { nonce: generateRandomLetterString(6), seconds: Math.floor(Date.now() / 1000) };
    return { 'X-UID': user.u, Authorization: iotAuthorization(user, request, moment) };
  },
});

/**
 * Sends IoT requests straight to the cloud and signs them here, which makes a program image 50 kB larger. Most IoT
 * requests go through the host instead.
 */
export const gereralIotClient = new GeneralHttpClient(iotHttpInstance);
