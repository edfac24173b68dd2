import { online } from '../limits/limits';
import { QXLog } from '../log/QXLog';
import { withoutQuery } from '../text/withoutQuery';
import { header_form_urlencoded } from './headers';
import type { Headers as HeaderRecord } from './IHttpClient';

interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Relative to the base URL, or absolute. */
  url: string;
  params?: object;
  data?: unknown;
  headers?: HeaderRecord;
}

type Details = Pick<HttpRequest, 'params' | 'headers'>;

interface HttpInstanceOptions {
  baseURL: string;
  /** Default headers. A request's own headers override them. */
  headers: HeaderRecord;
  /** Headers that are computed for each request. They override all others. */
  finalHeaders(request: HttpRequest, headers: Headers): HeaderRecord | Promise<HeaderRecord>;
  /** Called for every successful response. */
  onAnswer?(headers: Headers): void;
}

/** The error of a failed request. Without a `response`, the network failed. */
class HttpError extends Error {
  constructor(
    message: string,
    readonly code: 'ERR_NETWORK' | 'ERR_BAD_RESPONSE',
    readonly response?: { status: number; headers: Headers; data: unknown },
  ) {
    super(message);
  }
}

/** Sends requests to one API. */
export class HttpInstance {
  /** A change affects later requests only. */
  baseURL: string;

  constructor(private readonly options: HttpInstanceOptions) {
    this.baseURL = options.baseURL;
  }

  /** All requests resolve with the body, parsed if it is JSON. */
  get(url: string, details?: Details): Promise<unknown> {
    return this.send({ method: 'GET', url, ...details });
  }

  /** Sends a form, unless the headers name another type. */
  post(url: string, data?: unknown, details?: Details): Promise<unknown> {
    return this.send({ method: 'POST', url, data, ...details });
  }

  put(url: string, data?: unknown, details?: Details): Promise<unknown> {
    return this.send({ method: 'PUT', url, data, ...details });
  }

  delete(url: string, details?: Details): Promise<unknown> {
    return this.send({ method: 'DELETE', url, ...details });
  }

  private async send(request: HttpRequest): Promise<unknown> {
    const address = fullAddress(this.baseURL, request);
    QXLog.info('HttpInstance', request.method, withoutQuery(address));
    const headers = new Headers({
      ...this.options.headers,
      ...(request.method === 'POST' && header_form_urlencoded),
    });
    const replace = (record: HeaderRecord = {}) => {
      for (const [name, value] of Object.entries(record)) headers.set(name, value);
    };
    replace(request.headers);
    replace(await this.options.finalHeaders(request, headers));

    const { method, data } = request;
    const body = encodedBody(data, headers);
    const { response, text } = await exchange(address, { method, headers, body });
    const answer = jsonOrText(text);
    if (!response.ok) {
      const { status } = response;
      throw new HttpError(`The server answered ${status}`, 'ERR_BAD_RESPONSE', {
        status,
        headers: response.headers,
        data: answer,
      });
    }
    this.options.onAnswer?.(response.headers);
    return answer;
  }
}

/** Lets callers outside make a client of their own, whose requests get none of the plug-in's headers. */
export const createHttpInstance = ({ baseURL }: Pick<HttpInstanceOptions, 'baseURL'>): HttpInstance =>
  new HttpInstance({ baseURL, headers: {}, finalHeaders: () => ({}) });

/** Reads the body under the same time limit, since the network can also fail in the middle of an answer. */
async function exchange(address: string, request: RequestInit) {
  const connection = new AbortController();
  const timer = setTimeout(() => connection.abort(), online.within);
  try {
    const response = await fetch(address, { ...request, signal: connection.signal });
    return { response, text: await response.text() };
  } catch (error) {
    throw new HttpError(String(error), 'ERR_NETWORK');
  } finally {
    clearTimeout(timer);
  }
}

function fullAddress(baseURL: string, { url, params = {} }: HttpRequest): string {
  const address = /^https?:/.test(url) ? url : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = formText(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

function encodedBody(data: unknown, headers: Headers): string | FormData | undefined {
  // A text may have been signed, so it is sent unchanged.
  if (data === undefined || typeof data === 'string') return data;
  if (data instanceof FormData) {
    // The platform adds this header, with the boundary that it puts between the parts.
    headers.delete('Content-Type');
    return data;
  }
  const isForm = headers.get('Content-Type')?.startsWith(header_form_urlencoded['Content-Type'] ?? '');
  return isForm ? formText(data as object) : JSON.stringify(data);
}

const formText = (fields: object) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(pair => pair.map(encodeURIComponent).join('='))
    .join('&');

function jsonOrText(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
