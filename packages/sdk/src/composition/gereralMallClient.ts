import { config } from '../config';
import { GeneralHttpClient } from '../http/GeneralHttpClient';
import { HttpInstance } from '../http/HttpInstance';
import { hostHeaders, standInHeaders } from '../http/pluginHeaders';

const mallHttpInstance = new HttpInstance({
  baseURL: config.mallApi,
  headers: standInHeaders,
  finalHeaders: hostHeaders,
});

export const gereralMallClient = new GeneralHttpClient(mallHttpInstance);
