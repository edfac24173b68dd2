import { config } from '../config';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { standInHeaders } from '../http/pluginHeaders';
import { signIn } from './editions/signIn';
import { getUserService } from './getUserService';

const userHttpInstance = new HttpInstance({
  baseURL: config.accountApi.CN,
  headers: standInHeaders,
  finalHeaders: () => ({ Authorization: getUserService(signIn).getToken() }),
});

/** Takes the token from the sign-in edition, the only one that reads the host's session by itself. */
export const gereralUserClient = new GeneralHttpClient(userHttpInstance);
