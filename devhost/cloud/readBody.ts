import type { IncomingMessage } from 'node:http';
import { Refusal } from './Refusal';
import { Upload } from './Upload';

/** Reads a body: its text, and the fields in it, whether it is a form, JSON or an upload. */
export async function readBody(message: IncomingMessage): Promise<{ text: string; fields: object }> {
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk);
  const body = Buffer.concat(chunks);
  const type = message.headers['content-type'] ?? '';
  const text = body.toString('utf8');
  if (type.includes('multipart/')) {
    const form = await new Response(body, { headers: { 'Content-Type': type } }).formData();
    const fields: Record<string, unknown> = {};
    for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
      const part = typeof value === 'string' ? value : await upload(value);
      // Several files have the same field name.
      fields[name] = name in fields ? [fields[name], part].flat() : part;
    }
    return { text, fields };
  }
  if (!text) return { text, fields: {} };
  const isJson = type.includes('json') || /^[{[]/.test(text);
  return { text, fields: isJson ? parse(text) : Object.fromEntries(new URLSearchParams(text)) };
}

const upload = async (file: File) => new Upload(file.name, file.type, Buffer.from(await file.arrayBuffer()));

function parse(text: string): object {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(1002, 'The body is not JSON');
  }
}
