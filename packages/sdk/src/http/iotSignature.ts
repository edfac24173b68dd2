import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { utf8 } from '@scure/base';
import { sha256ToBase64 } from '../crypto/sha256ToBase64';
import { header_form_urlencoded } from './headers';

/** The credentials for the IoT API: the user's id, a second credential, and the key that signs requests. */
export interface IotUser {
  u: string;
  s: string;
  h: string;
}

export interface IotRequest {
  url: string;
  params?: object;
  data?: unknown;
  contentType?: unknown;
}

const md5Hex = (text: string) => (text ? bytesToHex(md5(utf8.decode(text))) : '');

/**
 * Joins the pairs, sorted by key. Values stay unencoded, because the server computes its digest from decoded values.
 */
const pairText = (record: object) =>
  Object.entries(record)
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([key, value]) => `${encodeURIComponent(key)}=${value}`)
    .join('&');

function bodyText({ data, contentType }: IotRequest): string {
  if (data === undefined || data === null) return '';
  if (typeof data === 'string') return data;
  return contentType === header_form_urlencoded['Content-Type'] ? pairText(data) : JSON.stringify(data);
}

/** The `Authorization` header of an IoT request, which follows the Hawk scheme. */
export function iotAuthorization(
  { u, s, h }: IotUser,
  request: IotRequest,
  { nonce, seconds }: { nonce: string; seconds: number },
): string {
  const path = request.url.replace(/\?.*/s, '');
  const query = new URLSearchParams(request.url.slice(path.length));
  const pairs = { ...Object.fromEntries(query), ...request.params };
  const hashes = [path, pairText(pairs), bodyText(request)].map(md5Hex);
  const mac = sha256ToBase64([u, s, nonce, seconds, ...hashes].join(':'), h);
  return `Hawk id="${u}", s="${s}", ts="${seconds}", nonce="${nonce}", mac="${mac}"`;
}
