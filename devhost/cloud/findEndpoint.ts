/*
 * Matches a request against patterns such as "GET /devices/{duid}/shadow", segment by segment and
 * in the order of the record. The match comes back as a function, so the caller decides when the
 * endpoint runs.
 */
import type { CloudRequest, Endpoints } from './CloudRequest';
import { Refusal } from './Refusal';

/** Finds the first endpoint that matches the request. It gets the named parts of the path as fields. */
export function findEndpoint(endpoints: Endpoints, request: CloudRequest): () => unknown {
  const asked = `${request.method} ${request.path}`;
  for (const [pattern, endpoint] of Object.entries(endpoints)) {
    const named = namedParts(pattern, asked);
    // The parts from the path are spread last, so a field of the same name in the request can't
    // replace them.
    if (named) return () => endpoint({ ...request, fields: { ...request.fields, ...named } });
  }
  throw new Refusal(404, `Nothing answers ${asked}`);
}

function namedParts(pattern: string, asked: string): Record<string, string> | undefined {
  // The method stays in the first segment, "GET ", and is thus compared like the others.
  const wanted = pattern.split('/');
  const given = asked.split('/');
  if (wanted.length !== given.length) return undefined;
  const named: Record<string, string> = {};
  for (const [at, part] of given.entries()) {
    const [, name] = /^\{(\w+)\}$/.exec(wanted[at] ?? '') ?? [];
    if (name) named[name] = decodeURIComponent(part);
    else if (part !== wanted[at]) return undefined;
  }
  return named;
}
