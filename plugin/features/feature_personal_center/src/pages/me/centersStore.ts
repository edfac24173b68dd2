import { QXAmbitAppSysTurboModule } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { createStore, useStore } from 'zustand';
import { useShallow } from 'zustand/shallow';
import { isInChina, regionOnceKnown } from '../../shell/user/regionOnceKnown';
import { type AppEntryConfig, getAppConfig } from './getAppConfig';

/** The ways into the member centre and the service centre, as far as this user has them. */
interface Centers {
  appconfigMember?: AppEntryConfig;
  appconfigService?: AppEntryConfig;
}

export const centersStore = createStore<Centers>()(() => ({}));

export const useCenters = () =>
  useStore(
    centersStore,
    useShallow(centers => centers),
  );

sessionEndObservable.subscribe(() => centersStore.setState({}, true));
const begin = loadOrder();

/** Finds out which centres this user has. After a failure, the former ones stay. */
export async function findCenters(): Promise<void> {
  const takeOver = begin();
  const entries = await attempt('findCenters', loadForUser(entriesForUser));
  if (!entries || !takeOver()) return;
  const latest = (name: string) => entries.findLast(entry => entry.name === name);
  centersStore.setState({
    appconfigMember: latest('MEMBER_CENTER'),
    appconfigService: latest('SERVICE_CENTER'),
  });
}

const entriesForUser = async (): Promise<AppEntryConfig[]> =>
  (await shouldShowAppConfig()) ? getAppConfig() : [];

/** Only China has the centres. Android's international build lacks them there too. */
async function shouldShowAppConfig(): Promise<boolean> {
  const isChinese = isInChina(await regionOnceKnown());
  if (!isChinese || !isAndroid()) return isChinese;
  const build = await attempt('findCenters', Promise.resolve(QXAmbitAppSysTurboModule?.getAppBuildConfig()));
  return build?.androidIsPlay !== true;
}
