/** Loads the cryptography on demand, so that pages start faster. */
const load = () => import('../cloud/secrets');

export const decodeContent = async (content: string, signKey: string) =>
  (await load()).decodeContent(content, signKey);

export const apiDigestBase64 = async (input: string, timestamp: number | string) =>
  (await load()).apiDigestBase64(input, timestamp);
