/*
 * Assembles the profile repository from a local source, two remote sources, the sign-key
 * repository and three host modules. The assembly runs on the first call, and later calls get the
 * same object.
 */
import { QXAmbitUserTurboModule } from '../host/QXAmbitUserTurboModule';
import { QXPluginHttpTurboModule } from '../host/QXPluginHttpTurboModule';
import { QXProfileTurboModule } from '../host/QXProfileTurboModule';
import { appUserClient } from '../http/hostClients';
import { MallRemoteSource } from '../profile/MallRemoteSource';
import { ProfileLocalSource } from '../profile/ProfileLocalSource';
import { ProfileRemoteSource } from '../profile/ProfileRemoteSource';
import { ProfileRepository } from '../profile/ProfileRepository';
import { gereralMallClient } from './gereralMallClient';
import { getFeatureStorage } from './getFeatureStorage';
import { getUserApiSecretRepository } from './getUserApiSecretRepository';
import { once } from './once';

/**
 * This factory and the two below return a new object on each call. Only the repository built from
 * them is kept, so state held in a separately made source isn't shared with it.
 */
export const profileLocalSource = () => new ProfileLocalSource(getFeatureStorage());
export const profileRemoteSource = () => new ProfileRemoteSource(appUserClient);
export const mallRemoteSource = () => new MallRemoteSource(gereralMallClient);

export const getProfileRepository = once(
  () =>
    new ProfileRepository(
      profileLocalSource(),
      profileRemoteSource(),
      mallRemoteSource(),
      getUserApiSecretRepository(),
      QXPluginHttpTurboModule,
      QXProfileTurboModule,
      QXAmbitUserTurboModule,
    ),
);
