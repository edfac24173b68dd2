import type { Reply } from '../http/IHttpClient';
import type { transformResponsePromise } from './serviceReplies';

/** The same operations, resolving with the payload instead of the envelope. */
type Payloads<Api> = {
  [Name in keyof Api]: Api[Name] extends (...request: infer Request) => Reply<infer Payload>
    ? (...request: Request) => Promise<Payload>
    : never;
};

/** Derives a service from an API. Its operations reject with a `ServiceError` when the cloud refuses. */
export const payloadsOf = <Api extends object>(api: Api, read: typeof transformResponsePromise) =>
  Object.fromEntries(
    Object.entries(api).map(([name, send]) => [name, (...request: unknown[]) => read(send(...request))]),
  ) as Payloads<Api>;
