import type { ApiSign } from '../crypto/ApiSecretLocalSource';
import type { Headers } from './IHttpClient';

export const header_form_urlencoded: Headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
export const header_application_json: Headers = { 'Content-Type': 'application/json' };
export const header_file_upload: Headers = { 'Content-Type': 'multipart/form-data; boundary=boundary' };

/** Makes request options with a default content type, which the caller's headers can override. */
const withContentType = (fixed: Headers) => (headers?: Headers) => ({ headers: { ...fixed, ...headers } });

export const asForm = withContentType(header_form_urlencoded);
export const asJson = withContentType(header_application_json);
export const asUpload = withContentType(header_file_upload);

/** The headers for a sign key and its seed. */
export const x_tovra_k = 'X-TOVRA-K';
export const x_tovra_ks = 'X-TOVRA-KS';

export const signHeaders = ({ k, ks }: Pick<ApiSign, 'k' | 'ks'>): Headers => ({
  [x_tovra_k]: k,
  [x_tovra_ks]: ks,
});
