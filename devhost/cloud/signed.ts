import type { CloudRequest } from './CloudRequest';
import { Refusal } from './Refusal';
import { decryptPassword } from './secrets';

/** An endpoint that needs a sign key. Key and seed must have been issued together, by the same API. */
export const signed =
  <Others extends unknown[]>(endpoint: (request: CloudRequest, ...others: Others) => unknown) =>
  (request: CloudRequest, ...others: Others): unknown => {
    const { world, api, headers } = request;
    const key = headers['x-tovra-k'];
    if (!key || world.signKeys.get(`${api} ${headers['x-tovra-ks']}`) !== key) {
      throw new Refusal(1003, 'The sign key is not valid');
    }
    if (!request.hasReadablePasswords) {
      throw new Refusal(2006, 'The password is not encrypted under the sign key');
    }
    return endpoint(request, ...others);
  };

/** Decrypts the passwords in these fields. Returns whether all of them could be decrypted. */
export function readPasswords(fields: Record<string, unknown>, signKey = ''): boolean {
  let areReadable = true;
  for (const name of ['password', 'newPassword']) {
    if (!fields[name]) continue;
    try {
      fields[name] = decryptPassword(String(fields[name]), signKey);
    } catch {
      areReadable = false;
    }
  }
  return areReadable;
}
