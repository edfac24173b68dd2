import { debounceTime } from 'rxjs';

/** One refresh changes several sources one after the other; what is built of them waits until they rest. */
export const whenQuiet = <Value>() => debounceTime<Value>(200);
