import type { Spec } from '../../packages/sdk/src/host/QXPluginStateSyncTurboModule';
import { keptForPlugins } from '../featureCache';
import { HostRefusal, type Implementation, takes } from '../hostModule';
import { memory } from '../memory';
import { leavePlugin } from '../react-native/BackHandler';
import { currentSession, endSession, type Session, startSession } from '../session';
import { hostApp } from './hostApp';

function takeOver({ data }: { data: string }): void {
  const session: Session | null = JSON.parse(data);
  if (session) startSession(session);
}

export const QXPluginStateSyncTurboModule: Implementation<Spec> = {
  loadFeatureCache: takes(1, type => {
    const name = `${type}` as const;
    if (name !== 'LoginResponse') return keptForPlugins(name);
    const session = currentSession();
    if (!session) throw new HostRefusal(404, 'Nobody is signed in');
    return session;
  }),
  afterLogin: takes(1, takeOver),
  triggerLogin: takes(2, takeOver),
  doLogout: takes(1, () => {
    endSession();
    leavePlugin();
  }),
  getUseTestEnvironment: () => memory.get<boolean>('testEnvironment') ?? false,
  setUseTestEnvironment: takes(1, flag => memory.set('testEnvironment', flag)),
  hideTabbar: () => undefined,
  showTabbar: () => undefined,
  closeFeatureRN: takes(2, leavePlugin),
  getIsTestPermissions: () => hostApp.isForTesting,
  getAppCacheSize: () => memory.get<number>('cacheSize') ?? 12_345_678,
  clearAppCache() {
    memory.set('cacheSize', 0);
    return true;
  },
};
