import { config } from '../config';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { standInHeaders } from '../http/pluginHeaders';
import { general } from './editions/general';
import { getUserService } from './getUserService';

const userHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: () => ({ Authorization: getUserService(general).getToken() }),
});

/**
 * Sends user requests straight to the cloud. The token is the general edition's, the only edition that reads the host's
 * session when it is built.
 */
export const gereralUserClient = new GeneralHttpClient(userHttpInstance);
