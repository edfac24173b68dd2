import axios, {
  type AxiosInstance,
  type AxiosRequestTransformer,
  type InternalAxiosRequestConfig,
} from 'axios';
import { header_form_urlencoded } from './headers';
import type { Headers } from './IHttpClient';

export interface HttpInstanceOptions {
  baseURL: string;
  /** Sent with every request, below the headers that it names itself. */
  headers: Headers;
  /** Headers that replace those of the request, just before it leaves. */
  finalHeaders(request: InternalAxiosRequestConfig): Headers | Promise<Headers>;
}

const encode = [axios.defaults.transformRequest].flat() as AxiosRequestTransformer[];

/** A text may have been signed as it stands: it leaves untouched, also where it isn't quite JSON. */
const encodeAllButTexts = encode.map(
  (transform): AxiosRequestTransformer =>
    function (data, headers) {
      return typeof data === 'string' ? data : transform.call(this, data, headers);
    },
);

export function createHttpInstance({ baseURL, headers, finalHeaders }: HttpInstanceOptions): AxiosInstance {
  const instance = axios.create({ baseURL, transformRequest: encodeAllButTexts });
  instance.defaults.headers.common = { ...headers };
  instance.defaults.headers.post = { ...header_form_urlencoded };
  instance.interceptors.request.use(async request => {
    request.headers.set(await finalHeaders(request));
    return request;
  });
  return instance;
}
