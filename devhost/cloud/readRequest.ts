import type { IncomingMessage } from 'node:http';
import { apis } from './apis';
import type { CloudRequest } from './CloudRequest';
import { readBody } from './readBody';
import { readPasswords } from './signed';
import { worldNamed } from './World';

/** Reads a request. Its address consists of the world, the prefix of the API (if it has one) and the path. */
export async function readRequest(message: IncomingMessage): Promise<CloudRequest> {
  const { pathname, searchParams, origin } = new URL(message.url ?? '', `http://${message.headers.host}`);
  const [, world = '', prefix = '', ...rest] = pathname.split('/');
  const hasPrefix = prefix in apis || prefix === 'files';
  const headers = message.headers as Record<string, string>;
  const { text, fields: sent } = await readBody(message);
  const fields: Record<string, unknown> = { ...Object.fromEntries(searchParams), ...sent };
  const hasReadablePasswords = readPasswords(fields, headers['x-tovra-k']);
  return {
    world: worldNamed(world),
    api: hasPrefix ? prefix : '',
    method: message.method ?? 'GET',
    path: `/${(hasPrefix ? rest : [prefix, ...rest]).join('/')}`,
    headers,
    fields,
    text,
    hasReadablePasswords,
    files: `${origin}/cloud/${world}/files`,
  };
}
