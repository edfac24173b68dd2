import type { Spec } from '../../packages/sdk/src/host/QXPluginStateSyncTurboModule';
import { leavePlugin } from '../backKey';
import { HostRefusal, type Implementation } from '../hostModule';
import { memory } from '../memory';
import { currentSession, endSession, type Session, startSession } from '../session';

function takeOver({ data }: { data: string }): void {
  const session: Session | null = JSON.parse(data);
  if (session) startSession(session);
}

export const QXPluginStateSyncTurboModule: Implementation<Spec> = {
  loadFeatureCache(type) {
    const kept = String(type) === 'LoginResponse' ? currentSession() : memory.get(type);
    if (kept === undefined) throw new HostRefusal(404, `Nothing is kept under ${type}`);
    return kept;
  },
  afterLogin: takeOver,
  triggerLogin: takeOver,
  doLogout: endSession,
  getUseTestEnvironment: () => memory.get<boolean>('testEnvironment') ?? false,
  setUseTestEnvironment: flag => memory.set('testEnvironment', flag),
  hideTabbar: () => undefined,
  showTabbar: () => undefined,
  closeFeatureRN: leavePlugin,
  getIsTestPermissions: () => false,
  getAppCacheSize: () => memory.get<number>('cacheSize') ?? 12_345_678,
  clearAppCache: () => memory.set('cacheSize', 0),
};
