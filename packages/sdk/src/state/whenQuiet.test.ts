import { firstValueFrom, Subject } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { whenQuiet } from './whenQuiet';

afterEach(() => void vi.useRealTimers());

test('the last of several changes comes, though the clock is set back meanwhile', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const changes = new Subject<string>();
  const quiet = firstValueFrom(changes.pipe(whenQuiet()));
  changes.next('devices');
  changes.next('products');
  vi.setSystemTime(Date.now() - 3_600_000);
  expect(await quiet).toBe('products');
});
