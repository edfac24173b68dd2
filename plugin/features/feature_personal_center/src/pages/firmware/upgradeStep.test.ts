import { expect, test } from 'vitest';
import { type Upgrade, type UpgradeStep, upgradeStep } from './upgradeStep';

const offered = { isOnline: true, wasOffered: true, isOffered: true };
const updated = { isOnline: true, wasOffered: true, isOffered: false };
const none = { isOnline: true, wasOffered: false, isOffered: false };

test.each<[Upgrade, UpgradeStep]>([
  [{ ...offered }, 'available'],
  [{ ...none }, 'upToDate'],
  [{ ...none, isDealer: true }, 'forceUpdate'],
  [{ isOnline: true, isOffered: false }, 'unknown'],
  // Nothing else counts while the device is offline, unless it restarts, and no status while nothing is offered.
  [{ ...offered, isOnline: false, isWaiting: true, status: 'DOWNLOADING' }, 'offline'],
  [{ ...offered, isOnline: false, status: 'INSTALLING' }, 'installing'],
  [{ ...none, status: 'DOWNLOADING' }, 'upToDate'],
  [{ ...none, isDealer: true, status: 'DOWNLOADING' }, 'downloading'],
  [{ ...offered, isWaiting: true, status: 'FAILED', progress: 5 }, 'waiting'],
  [{ ...offered, status: '' }, 'available'],
  [{ ...offered, status: 'DOWNLOADING' }, 'downloading'],
  [{ ...offered, status: 'DOWNLOADED' }, 'installing'],
  [{ ...offered, status: 'WAIT_INSTALL' }, 'installing'],
  [{ ...offered, status: 'INSTALLING' }, 'installing'],
  [{ ...updated, status: 'INSTALLED' }, 'installing'],
  [{ ...offered, status: 'IDLE', isDealer: true }, 'available'],
  [{ ...updated, status: 'IDLE', isDealer: true }, 'forceUpdate'],
  [{ ...updated, status: 'IDLE' }, 'upToDate'],
  [{ ...offered, status: 'FAILED', progress: 1 }, 'retry'],
  [{ ...offered, status: 'FAILED', progress: 0, isEvent: true }, 'retry'],
  [{ ...offered, status: 'FAILED', progress: 0 }, 'available'],
])('%j is %s', (upgrade, step) => {
  expect(upgradeStep(upgrade)).toBe(step);
});
