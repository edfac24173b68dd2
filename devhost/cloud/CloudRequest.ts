import type { Account } from './accounts';
import { Refusal } from './Refusal';
import type { LoggedRequest, World } from './World';

/** A request as the endpoints get it. */
export interface CloudRequest extends LoggedRequest {
  world: World;
  /** The unchanged body, since signatures cover every character. */
  text: string;
  /** True when all passwords could be decrypted with the request's sign key. */
  hasReadablePasswords: boolean;
  /** The address under which this world's files are served. */
  files: string;
}

/** Returns the data for the envelope, or throws a `Refusal`. */
export type Endpoint = (request: CloudRequest) => unknown;

/** An endpoint that needs a signed-in user. */
export type AccountEndpoint = (request: CloudRequest, account: Account) => unknown;

/** Finds the account by the token in a header, and refuses everybody else. */
export const forTokenIn =
  (header: string, refusal: Refusal) =>
  (endpoint: AccountEndpoint): Endpoint =>
  request => {
    const account = request.world.ownerOf(request.api, request.headers[header]);
    if (!account) throw refusal;
    return endpoint(request, account);
  };

/**
 * Endpoints by method and path, such as "GET /homes/{home}". The parts in braces become fields. The first match
 * answers.
 */
export type Endpoints = Record<string, Endpoint>;

/** Reads a flag, which is sent as text. Refuses all other values. */
export function flag(value: unknown, [on, off] = ['true', 'false']): boolean {
  if (value !== on && value !== off) throw new Refusal(1002, `Neither "${on}" nor "${off}"`);
  return value === on;
}

/** A field as text; empty when it is missing. */
export const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));
