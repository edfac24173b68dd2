import { incompleteAnswer } from '@norvane/sdk/src/errors/incompleteAnswer';
import { isLostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { QXPluginStateSyncTurboModule as host } from '@norvane/sdk/src/host/QXPluginStateSyncTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { isFresh } from '@norvane/sdk/src/storage/isFresh';
import { createStore, useStore } from 'zustand';

/** What the phone app has in its cache. */
interface CacheSize {
  /** In bytes: undefined until it is read, and null when it can't be. */
  cacheSize: number | undefined | null;
  /** When the phone app was asked. */
  readAt: number;
}

export const moresetStore = createStore<CacheSize>()(() => ({ cacheSize: undefined, readAt: 0 }));

export const useCacheSize = () => useStore(moresetStore, store => store.cacheSize);

const freshFor = 30_000;
const attempts = 3;
const pause = 1_000;

const beginRead = loadOrder();

/** Reads the size, unless that was done a moment ago. When the phone app doesn't answer, the last size stays. */
export async function getAppCacheSize(): Promise<void> {
  const { cacheSize, readAt } = moresetStore.getState();
  const now = Date.now();
  if (typeof cacheSize === 'number' && isFresh(readAt, freshFor, now)) return;
  const takeOver = beginRead();
  const size = await askForSize();
  if (!takeOver()) return;
  if (size !== undefined) {
    moresetStore.setState({ cacheSize: size, readAt: now });
    return;
  }
  const last = moresetStore.getState().cacheSize ?? null;
  QXLog.warn(last === null ? '获取缓存大小失败，使用默认值' : '使用缓存的大小数据');
  moresetStore.setState({ cacheSize: last });
}

async function askForSize(): Promise<number | undefined> {
  for (let count = 1; count <= attempts; count++) {
    if (count > 1) {
      QXLog.log(`正在重试获取缓存大小... (${count}/${attempts})`);
      await new Promise<void>(resolve => setTimeout(resolve, pause));
    }
    try {
      const size = await host?.getAppCacheSize();
      // Phone apps answer -1 when they can't tell.
      if (typeof size === 'number' && size >= 0) return size;
      throw incompleteAnswer('the size of the cache');
    } catch (error) {
      QXLog.error(`获取缓存大小失败 (尝试 ${count}/${attempts}):`, error);
    }
  }
  return undefined;
}

/** Resolves with whether the cache is empty now. */
export async function clearAppCache(): Promise<boolean> {
  const isCleared = await clear();
  // Answers under way tell the size from before.
  dropLoads(beginRead);
  if (isCleared) {
    moresetStore.setState({ cacheSize: 0, readAt: Date.now() });
  } else {
    // Part of the cache may be cleared, so its size is read again.
    moresetStore.setState({ readAt: 0 });
    getAppCacheSize();
  }
  return isCleared;
}

async function clear(): Promise<boolean> {
  try {
    // Phone apps answer false when they couldn't clear it, and anything else, or nothing, when they could.
    if (!host || (await host.clearAppCache()) === false) throw new Error('The cache was not cleared');
    QXLog.log('缓存清除成功');
    return true;
  } catch (error) {
    QXLog.error('清除缓存失败:', error);
    if (isLostConnection(error)) QXLog.warn('清除缓存超时，但可能部分成功');
    return false;
  }
}
