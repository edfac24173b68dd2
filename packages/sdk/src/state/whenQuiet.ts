import { debounceTime } from 'rxjs';

/**
 * A refresh changes several sources one after the other. This waits until they stop changing, so that lists aren't
 * built from half of them.
 */
export const whenQuiet = <Value>() => debounceTime<Value>(200);
