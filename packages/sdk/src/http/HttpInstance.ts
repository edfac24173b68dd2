import { online } from '../limits/limits';
import { header_form_urlencoded } from './headers';
import type { Headers as HeaderRecord } from './IHttpClient';

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Relative to the base URL, or absolute. */
  url: string;
  params?: object;
  data?: unknown;
  headers?: HeaderRecord;
}

interface HttpInstanceOptions {
  baseURL: string;
  /** Defaults: a request's own headers win. */
  headers: HeaderRecord;
  /** Computed for each request; these override its headers. */
  finalHeaders(request: HttpRequest, headers: Headers): HeaderRecord | Promise<HeaderRecord>;
  /** Called for every successful response. */
  onAnswer?(headers: Headers): void;
}

/** What a request rejects with. Without a response, the network failed. */
export class HttpError extends Error {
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
  /** Applies to later requests only. */
  baseURL: string;

  constructor(private readonly options: HttpInstanceOptions) {
    this.baseURL = options.baseURL;
  }

  /** Resolves with the body, parsed if it is JSON. */
  async send(request: HttpRequest): Promise<unknown> {
    const address = fullAddress(this.baseURL, request);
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

/** What callers outside make a client over: nothing is added to their requests. */
export const createHttpInstance = ({ baseURL }: Pick<HttpInstanceOptions, 'baseURL'>): HttpInstance =>
  new HttpInstance({ baseURL, headers: {}, finalHeaders: () => ({}) });

/** The network can also fail in the middle of an answer, or go quiet there. */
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
  // A text may have been signed as it stands, so it leaves untouched.
  if (data === undefined || typeof data === 'string') return data;
  if (data instanceof FormData) {
    // Only the platform knows the boundary that it sets between the parts.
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
