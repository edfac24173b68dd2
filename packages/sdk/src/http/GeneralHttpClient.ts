import type { HttpInstance } from './HttpInstance';
import { asForm, asJson } from './headers';
import { accountHttpInstance, iotHttpInstance, mallHttpInstance, userHttpInstance } from './httpInstances';
import type { Headers, IHttpClient, Reply } from './IHttpClient';

/** Sends requests straight to the cloud. */
export class GeneralHttpClient implements IHttpClient {
  constructor(private readonly instance: HttpInstance) {}

  changeBaseUrl(url: string): void {
    console.debug('changeDataCenter', url);
    this.instance.baseURL = url;
  }

  get(url: string, params?: object, headers?: Headers): Reply {
    return this.instance.send({ method: 'GET', url, params, headers });
  }

  post(url: string, data?: unknown, headers?: Headers): Reply {
    return this.instance.send({ method: 'POST', url, data, ...asForm(headers) });
  }

  postJson(url: string, data?: unknown, headers?: Headers): Reply {
    return this.instance.send({ method: 'POST', url, data, ...asJson(headers) });
  }

  postImages(): Reply {
    return Promise.reject('Not implemented');
  }

  put(url: string, data?: unknown, headers?: Headers): Reply {
    return this.instance.send({ method: 'PUT', url, data, ...asForm(headers) });
  }

  putJson(url: string, data?: unknown, headers?: Headers): Reply {
    return this.instance.send({ method: 'PUT', url, data, ...asJson(headers) });
  }

  delete(url: string, headers?: Headers): Reply {
    return this.instance.send({ method: 'DELETE', url, headers });
  }
}

export const gereralAccountClient = new GeneralHttpClient(accountHttpInstance);
export const gereralUserClient = new GeneralHttpClient(userHttpInstance);
export const gereralIotClient = new GeneralHttpClient(iotHttpInstance);
export const gereralMallClient = new GeneralHttpClient(mallHttpInstance);
