import { ApiSecretLocalSource } from '../crypto/ApiSecretLocalSource';
import { ApiSecretRemoteSource } from '../crypto/ApiSecretRemoteSource';
import { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import { appUserClient } from '../http/hostClients';
import { once } from './once';

export const userApiSecretRemoteSource = () => new ApiSecretRemoteSource(appUserClient);

/** Sign keys of the user API. */
export const getUserApiSecretRepository = once(
  () => new ApiSecretRepository(new ApiSecretLocalSource(), userApiSecretRemoteSource()),
);
