import { FeatureCacheService } from '../session/FeatureCacheService';
import { once } from './once';

/** Stateless, so all editions share it. */
export const getFeatureCacheService = once(() => new FeatureCacheService());
