import { createApiErrorByMessage } from '../errors/QXApiExecption';
import type { Headers, IHttpClient, Reply } from '../http/IHttpClient';
import { withoutNulls } from '../text/withoutNulls';
import { isSuccess, type UserApiResponse } from './envelopes';
import { repositoryError } from './repositoryError';

/** Requests that resolve with the payload of an envelope, or reject with a `QXApiExecption`. */
export class BaseApi {
  constructor(protected readonly httpClient: IHttpClient) {}

  get<Data>(url: string, params?: object, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.get(url, params, headers));
  }

  post<Data>(url: string, data?: object, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.post(url, data, headers));
  }

  postJson<Data>(url: string, data?: object | string, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.postJson(url, data, headers));
  }

  postImages<Data>(url: string, images: string[], params?: object, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.postImages(url, images, params, headers));
  }

  put<Data>(url: string, data?: object, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.put(url, data, headers));
  }

  putJson<Data>(url: string, data?: object, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.putJson(url, data, headers));
  }

  delete<Data>(url: string, headers?: Headers): Promise<Data> {
    return this.request(() => this.httpClient.delete(url, headers));
  }

  /** Unwraps an envelope, or throws the server's refusal. */
  protected transformResponse(reply: object): unknown {
    const envelope: UserApiResponse = reply;
    if (isSuccess(envelope)) return envelope.data;
    throw createApiErrorByMessage(envelope.msg, envelope.code);
  }

  /** `read` turns the payload into the result. It throws when the payload lacks something that the result needs. */
  async request<Data>(
    call: () => Reply,
    read: (payload: unknown) => Data = payload => withoutNulls(payload) as Data,
  ): Promise<Data> {
    try {
      const reply = await call();
      if (typeof reply !== 'object' || reply === null) throw new Error('The reply is no envelope');
      return read(this.transformResponse(reply));
    } catch (reason) {
      throw repositoryError(reason);
    }
  }

  changeBaseUrl(url: string): void {
    this.httpClient.changeBaseUrl(url);
  }
}
