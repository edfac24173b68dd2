import type { Account } from './accounts';
import { Refusal } from './Refusal';
import type { LoggedRequest, World } from './World';

/** A request with what endpoints ask of it. */
export interface CloudRequest extends LoggedRequest {
  world: World;
  /** The body as it came: signatures cover every character. */
  text: string;
  /** Each password in it was encrypted under the sign key that came along. */
  hasReadablePasswords: boolean;
  /** The address under which this world's files are served. */
  files: string;
}

/** Answers the data of the envelope, or throws a `Refusal`. */
export type Endpoint = (request: CloudRequest) => unknown;

/** An endpoint for whoever is signed in. */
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

/** By method and path, as "GET /homes/{home}": what stands in braces becomes a field. The first that fits answers. */
export type Endpoints = Record<string, Endpoint>;

/** Flags travel as texts. Whatever isn't one is refused. */
export function flag(value: unknown, [on, off] = ['true', 'false']): boolean {
  if (value !== on && value !== off) throw new Refusal(1002, `Neither "${on}" nor "${off}"`);
  return value === on;
}

/** A field as a text, missing or not. */
export const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));
