import { debounce, timer } from 'rxjs';

/**
 * A refresh changes several sources one after the other. This waits until they stop changing, so that lists aren't
 * built from half of them. Unlike `debounceTime`, it doesn't read the phone's clock, which may be set back meanwhile.
 */
export const whenQuiet = <Value>() => debounce<Value>(() => timer(200));
