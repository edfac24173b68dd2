/*
 * Builds clients for the user and IoT APIs whose requests go out through the host module. Host
 * methods are looked up by a name made of the API and the verb, so `iot` with `Get` calls
 * `iotGet`, and a new API name needs methods of that pattern on the host. The harmony clients hand
 * back replies as the host gives them. The app clients are built on them and pass through
 * `parsed`, which logs the path and decodes JSON text.
 */
import { QXPluginHttpTurboModule as host } from '../host/QXPluginHttpTurboModule';
import { QXLog } from '../log/QXLog';
import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutQuery } from '../text/withoutQuery';
import { asForm, asJson } from './headers';
import type { IHttpClient } from './IHttpClient';

/**
 * The return type `never` lets this stand in for a member of any signature. It throws at the call
 * itself, so a caller that only handles rejected promises doesn't catch it.
 */
function notImplemented(): never {
  throw new Error('Method not implemented.');
}

/** The requests that the host can send to every API. */
export const sentByHost = (
  api: 'user' | 'iot' | 'account',
): Pick<IHttpClient, 'get' | 'post' | 'postJson'> => ({
  get: (url, params = {}, headers) => host[`${api}Get`](url, params, { params, headers }),
  post: (url, data = {}, headers) => host[`${api}Post`](url, data, asForm(headers)),
  postJson: (url, data: object = {}, headers) => host[`${api}PostJson`](url, data, asJson(headers)),
});

/** Sends requests through the host, which adds the base URL and the signed-in user's credentials. */
const throughHost = (api: 'user' | 'iot'): IHttpClient => ({
  ...sentByHost(api),
  changeBaseUrl: notImplemented,
  // Rejects with plain text, not with an Error, so a handler finds no `message` on it.
  // `harmonyUserClient` and both app clients replace this method.
  postImages: () => Promise.reject('Not implemented'),
  put: (url, data = {}, headers) => host[`${api}Put`](url, data, asForm(headers)),
  putJson: (url, data = {}, headers) => host[`${api}PutJson`](url, data, asJson(headers)),
  delete: (url, headers) => host[`${api}Delete`](url, { headers }),
});

/** Wraps a client so that it logs the path of each request and parses replies that arrive as JSON text. */
function parsed(name: string, client: IHttpClient): IHttpClient {
  // The tuple type keeps each method's own parameters and fixes the address as the first one,
  // which the log line reads. Methods are called apart from their client, so they must not use
  // `this`.
  const through =
    <Request extends [url: string, ...rest: unknown[]]>(
      method: string,
      send: (...request: Request) => Promise<unknown>,
    ) =>
    (...request: Request): Promise<unknown> => {
      const when = method === 'post' ? ` [${new Date().toLocaleString()}]` : '';
      QXLog.debug(`${name} ${method}${when}`, `path = ${withoutQuery(request[0])}`);
      // Parsing happens after the reply arrives, and a rejection passes through unchanged. A
      // method that throws at once, like `notImplemented`, throws out of here too, after its log
      // line.
      return send(...request).then(getObjectFromJson);
    };
  return {
    changeBaseUrl: client.changeBaseUrl,
    get: through('get', client.get),
    post: through('post', client.post),
    postJson: through('postJson', client.postJson),
    postImages: through('postImages', client.postImages),
    put: through('put', client.put),
    putJson: through('putJson', client.putJson),
    delete: through('delete', client.delete),
  };
}

export const harmonyIotClient = throughHost('iot');

export const harmonyUserClient: IHttpClient = {
  ...throughHost('user'),
  postImages: (url, images, params = {}, headers) => host.userPostImages(url, images, params, { headers }),
};

export const appIotClient = parsed('AppIotClient', { ...harmonyIotClient, postImages: notImplemented });

/**
 * The methods after the spread replace those of `harmonyUserClient`, so the order matters.
 */
export const appUserClient = parsed('AppUserClient', {
  ...harmonyUserClient,
  post: (url, data = {}, headers) => host.userPostV2(url, data, asForm(headers)),
  // This host method gets the body as text. `{ a: 1 }` becomes `{"a":1}`, while a string goes out
  // as it is, since encoding it again would wrap it in quotes.
  postJson: (url, data = {}, headers) =>
    host.userPostJsonV3(url, typeof data === 'string' ? data : JSON.stringify(data), asJson(headers)),
  postImages: (url, images, params = {}, headers) =>
    host.userPostImages(url, images, params, asForm(headers)),
});
