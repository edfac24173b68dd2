/*
 * Assembles the region repository on the first call from a remote source, a local source and the
 * host's auth module, then keeps it.
 */
import { QXAuthTurboModule } from '../host/QXAuthTurboModule';
import { QXPluginStateSyncTurboModule } from '../host/QXPluginStateSyncTurboModule';
import { RegionLocalSource } from '../region/RegionLocalSource';
import { RegionRemoteSource } from '../region/RegionRemoteSource';
import { RegionRepository } from '../region/RegionRepository';
import { gereralAccountClient } from './gereralAccountClient';
import { getFeatureStorage } from './getFeatureStorage';
import { once } from './once';

/**
 * Like `regionRemoteSource`, makes a new source on each call; `getRegionRepository` calls it once
 * per successful build.
 */
export const regionLocalSource = () =>
  new RegionLocalSource(QXPluginStateSyncTurboModule, getFeatureStorage());
export const regionRemoteSource = () => new RegionRemoteSource(gereralAccountClient);

export const getRegionRepository = once(
  () => new RegionRepository(regionRemoteSource(), regionLocalSource(), QXAuthTurboModule),
);
