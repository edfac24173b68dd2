export type Headers = Readonly<Record<string, string>>;

declare const payload: unique symbol;

/** What the cloud answers, envelope included. Only its type tells what the envelope holds. */
export type Reply<Payload = unknown> = Promise<unknown> & { [payload]?: Payload };

/** A way to one of the cloud's APIs. `url` is a path on that API's base address. */
export interface IHttpClient {
  /** Points the client at another data centre, from the next request on. */
  changeBaseUrl(url: string): void;
  get<Payload>(url: string, params?: object, headers?: Headers): Reply<Payload>;
  /** Sends a form. */
  post<Payload>(url: string, data?: unknown, headers?: Headers): Reply<Payload>;
  postJson<Payload>(url: string, data?: unknown, headers?: Headers): Reply<Payload>;
  /** Uploads image files, with the params as further fields. */
  postImages<Payload>(url: string, images: string[], params?: object, headers?: Headers): Reply<Payload>;
  /** Sends a form. */
  put<Payload>(url: string, data?: unknown, headers?: Headers): Reply<Payload>;
  putJson<Payload>(url: string, data?: unknown, headers?: Headers): Reply<Payload>;
  delete<Payload>(url: string, headers?: Headers): Reply<Payload>;
}
