export type Headers = Readonly<Record<string, string>>;

/** What the cloud answered, envelope included. */
export type Reply = Promise<unknown>;

/** A way to one of the cloud's APIs. `url` is a path on that API's base address. */
export interface IHttpClient {
  /** Points the client at another data centre, from the next request on. */
  changeBaseUrl(url: string): void;
  get(url: string, params?: object, headers?: Headers): Reply;
  /** Sends a form. */
  post(url: string, data?: object, headers?: Headers): Reply;
  postJson(url: string, data?: object | string, headers?: Headers): Reply;
  /** Uploads image files, with the params as further fields. */
  postImages(url: string, images: string[], params?: object, headers?: Headers): Reply;
  /** Sends a form. */
  put(url: string, data?: object, headers?: Headers): Reply;
  putJson(url: string, data?: object, headers?: Headers): Reply;
  delete(url: string, headers?: Headers): Reply;
}
