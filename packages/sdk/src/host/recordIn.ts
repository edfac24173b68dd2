import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/**
 * Reads an event's payload or a synchronous answer of the host, which is a record or its JSON text. Anything else
 * becomes an empty record.
 */
export function recordIn(payload: unknown): object {
  try {
    return Object(withoutNulls(getObjectFromJson(payload)));
  } catch {
    return {};
  }
}
