import '@norvane/devhost/host';
import { draw } from '@norvane/devhost/testing/draw';
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { useFailedUntilOnline } from './useFailedUntilOnline';

/** The `onFail` of each content that was mounted. */
const begun: (() => void)[] = [];

function Page() {
  const [hasFailed, fail] = useFailedUntilOnline();
  return hasFailed ? null : <Content onFail={fail} />;
}

function Content({ onFail }: { onFail: () => void }) {
  useEffect(() => void begun.push(onFail), [onFail]);
  return null;
}

test('what fails at the very moment in which the network is back begins anew', async () => {
  draw(<Page />);
  window.host.setOnline(false);
  begun[0]?.();
  window.host.setOnline(true);
  await expect.poll(() => begun.length).toBe(2);
});
