import type { Reply } from '../http/IHttpClient';
import type { transformResponsePromise } from './serviceReplies';

/** The operations of an API, answering with the payload in place of its envelope. */
export type Payloads<Api> = {
  [Name in keyof Api]: Api[Name] extends (...request: infer Request) => Reply<infer Payload>
    ? (...request: Request) => Promise<Payload>
    : never;
};

/** Makes a service of an API. What the cloud refuses is rejected with a `ServiceError`. */
export const payloadsOf = <Api extends object>(api: Api, read: typeof transformResponsePromise) =>
  Object.fromEntries(
    Object.entries(api).map(([name, send]) => [name, (...request: unknown[]) => read(send(...request))]),
  ) as Payloads<Api>;
