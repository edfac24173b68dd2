import '@norvane/devhost/host';
import { draw } from '@norvane/devhost/testing/draw';
import NetInfo from '@react-native-community/netinfo';
import { useEffect } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { config } from '../config';
import { useFailedUntilOnline } from './useFailedUntilOnline';
import { useReturn } from './useReturn';

/** The `onFail` of each content that was mounted. */
const begun: (() => void)[] = [];

const hasReturned = vi.fn();

function Page() {
  useReturn(hasReturned);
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

test('what an iPhone drops while the user is elsewhere begins anew, whenever it fails', async () => {
  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
  begun.length = 0;
  draw(<Page />);
  begun[0]?.();
  comeBack();
  await expect.poll(() => begun.length).toBe(2);
  comeBack();
  begun[1]?.();
  await expect.poll(() => begun.length).toBe(3);
});

test('any answer of the own server shows that there is internet', async () => {
  const asked = vi.spyOn(window, 'fetch').mockResolvedValue(new Response(null, { status: 404 }));
  onTestFinished(() => asked.mockRestore());
  draw(<Page />);
  window.host.setOnline(false);
  window.host.setOnline(true);
  await expect.poll(async () => (await NetInfo.fetch()).isInternetReachable).toBe(true);
  const addresses = new Set(asked.mock.calls.map(([address]) => address));
  expect([...addresses]).toEqual([`${config.fileServer}/avatar.png`]);
});

test('a Wi-Fi that gets to the internet later is a return of the network too', async () => {
  let isReachable = false;
  NetInfo.configure({
    reachabilityUrl: 'data:,',
    reachabilityTest: async () => isReachable,
    reachabilityShortTimeout: 10,
  });
  begun.length = 0;
  hasReturned.mockClear();
  draw(<Page />);
  await expect.poll(async () => (await NetInfo.fetch()).isInternetReachable).toBe(false);
  begun[0]?.();
  expect([hasReturned.mock.calls.length, begun.length]).toEqual([0, 1]);
  isReachable = true;
  await expect.poll(() => [hasReturned.mock.calls.length, begun.length]).toEqual([1, 2]);
});
