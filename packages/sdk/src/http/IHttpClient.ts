export type Headers = Readonly<Record<string, string>>;

declare const payload: unique symbol;

/** A pending reply: the whole envelope. `Payload` is the type of the data in it, known to the compiler only. */
export type Reply<Payload = unknown> = Promise<unknown> & { [payload]?: Payload };

/** A client of one of the cloud's APIs. `url` is relative to the API's base URL. */
export interface IHttpClient {
  /** Switches to another data centre for all later requests. */
  changeBaseUrl(url: string): void;
  get<Payload>(url: string, params?: object, headers?: Headers): Reply<Payload>;
  /** Sends a form. */
  post<Payload>(url: string, data?: object, headers?: Headers): Reply<Payload>;
  postJson<Payload>(url: string, data?: object | string, headers?: Headers): Reply<Payload>;
  /** Uploads images by their local paths, with `params` as further fields. */
  postImages<Payload>(url: string, images: string[], params?: object, headers?: Headers): Reply<Payload>;
  /** Sends a form. */
  put<Payload>(url: string, data?: object, headers?: Headers): Reply<Payload>;
  putJson<Payload>(url: string, data?: object, headers?: Headers): Reply<Payload>;
  delete<Payload>(url: string, headers?: Headers): Reply<Payload>;
}
