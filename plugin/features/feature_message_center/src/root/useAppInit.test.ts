import { expect, test } from 'vitest';
import { useIsConnected } from '../shell/useIsConnected';
import { followNetwork } from './useAppInit';

test('a network of which the phone knows nothing yet changes nothing', () => {
  const after = (type: string, isConnected: boolean | null) => {
    followNetwork({ type, isConnected } as Parameters<typeof followNetwork>[0]);
    return useIsConnected.getState();
  };
  expect(after('unknown', false)).toBe(true);
  expect(after('none', false)).toBe(false);
  expect(after('unknown', null)).toBe(false);
  expect(after('wifi', true)).toBe(true);
  expect(after('other', null)).toBe(false);
});
