import { config } from '../config';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { standInHeaders } from '../http/pluginHeaders';
import { signIn } from './editions/signIn';
import { getUserService } from './getUserService';

/** Of all editions, that of the sign-in reads the host's session by itself. */
const userHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: () => ({ Authorization: getUserService(signIn).getToken() }),
});

export const gereralUserClient = new GeneralHttpClient(userHttpInstance);
