import { getObjectFromJson } from '../text/getObjectFromJson';
import { withoutNulls } from '../text/withoutNulls';

/** What the host hands over unasked, or at once: a record or its JSON text. An empty record when it is neither. */
export function recordIn(payload: unknown): object {
  try {
    return Object(withoutNulls(getObjectFromJson(payload)));
  } catch {
    return {};
  }
}
