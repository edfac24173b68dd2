/*
 * Maps the calls of IHttpClient onto one HttpInstance. Data is handed on as it came; the methods
 * that send a body differ in the content type they add, by which the instance encodes a record as
 * a form or as JSON. The caller's headers can override that type.
 */
import type { HttpInstance } from './HttpInstance';
import { asForm, asJson } from './headers';
import type { Headers, IHttpClient } from './IHttpClient';

/** Sends requests straight to the cloud. */
export class GeneralHttpClient implements IHttpClient {
  constructor(private readonly instance: HttpInstance) {}

  /**
   * Changes the instance itself, so whoever else holds it is switched too. Absolute addresses
   * aren't affected.
   */
  changeBaseUrl(url: string): void {
    console.debug('changeDataCenter', url);
    this.instance.baseURL = url;
  }

  get(url: string, params?: object, headers?: Headers): Promise<unknown> {
    return this.instance.get(url, { params, headers });
  }

  post(url: string, data?: unknown, headers?: Headers): Promise<unknown> {
    return this.instance.post(url, data, asForm(headers));
  }

  /**
   * A text goes out unchanged, which keeps a signature over it valid.
   */
  postJson(url: string, data?: unknown, headers?: Headers): Promise<unknown> {
    return this.instance.post(url, data, asJson(headers));
  }

  postJsonV3(url: string, data?: unknown, headers?: Headers): Promise<unknown> {
    return this.postJson(url, data, headers);
  }

  /**
   * Rejects with a plain text, not an Error, so a handler finds no message property on it.
   */
  postImages(): Promise<unknown> {
    return Promise.reject('Not implemented');
  }

  put(url: string, data?: unknown, headers?: Headers): Promise<unknown> {
    return this.instance.put(url, data, asForm(headers));
  }

  putJson(url: string, data?: unknown, headers?: Headers): Promise<unknown> {
    return this.instance.put(url, data, asJson(headers));
  }

  delete(url: string, headers?: Headers): Promise<unknown> {
    return this.instance.delete(url, { headers });
  }
}

/** The client for the mall has a name of its own for callers outside. It needs no other behaviour. */
export { GeneralHttpClient as GeneralMallHttpClient };
