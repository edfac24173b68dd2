import { FeatureCacheService } from '../session/FeatureCacheService';
import { once } from './once';

/** Shared by all editions: it holds nothing. */
export const getFeatureCacheService = once(() => new FeatureCacheService());
