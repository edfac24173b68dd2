import type { IncomingMessage } from 'node:http';
import { decryptPassword } from './secrets';
import { type LoggedRequest, Refusal, type World } from './World';

/** A request with what endpoints ask of it. */
export interface CloudRequest extends LoggedRequest {
  world: World;
  /** The body as it came: signatures cover every character. */
  text: string;
  /** The address under which this world's files are served. */
  files: string;
}

/** Answers the data of the envelope, or throws a `Refusal`. */
export type Endpoint = (request: CloudRequest) => unknown;

export type Endpoints = Record<string, Endpoint>;

export async function readBody(message: IncomingMessage): Promise<{ text: string; fields: object }> {
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk);
  const body = Buffer.concat(chunks);
  const type = message.headers['content-type'] ?? '';
  const text = body.toString('utf8');
  if (type.includes('multipart/')) {
    const form = await new Response(body, { headers: { 'Content-Type': type } }).formData();
    const parts = [...(form as unknown as Iterable<[string, string | File]>)];
    return { text, fields: Object.fromEntries(parts.map(([name, value]) => [name, part(value)])) };
  }
  if (!text) return { text, fields: {} };
  const isJson = type.includes('json') || /^[{[]/.test(text);
  return { text, fields: isJson ? JSON.parse(text) : Object.fromEntries(new URLSearchParams(text)) };
}

const part = (value: string | File) => (typeof value === 'string' ? value : { file: value.name });

const passwordFields = ['password', 'newPassword'];

/** Checks that key and seed were issued together by this API, and reads the passwords that they cover. */
export function signed(endpoint: Endpoint): Endpoint {
  return request => {
    const { world, api, headers, fields } = request;
    const key = headers['x-tovra-k'] ?? '';
    const seed = headers['x-tovra-ks'] ?? '';
    if (!key || world.signKeys.get(`${api} ${seed}`) !== key)
      throw new Refusal(1003, 'The sign key is not valid');
    for (const name of passwordFields) {
      const encrypted = fields[name];
      if (encrypted) fields[name] = readPassword(String(encrypted), key);
    }
    return endpoint(request);
  };
}

function readPassword(encrypted: string, key: string): string {
  try {
    return decryptPassword(encrypted, key);
  } catch {
    throw new Refusal(2006, 'The password is not encrypted under the sign key');
  }
}

export const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));
