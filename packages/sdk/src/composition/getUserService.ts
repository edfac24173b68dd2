/*
 * Builds one user service for each edition; its `readsAtStart` is true only for an edition set to
 * 'session and home'.
 */
import { UserService } from '../session/UserService';
import { getFeatureCacheService } from './getFeatureCacheService';
import { perEdition } from './perEdition';

export const getUserService = perEdition(
  ({ readsAtStart }) =>
    new UserService(getFeatureCacheService(), { readsAtStart: readsAtStart === 'session and home' }),
);
