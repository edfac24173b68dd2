import { ApiSecretLocalSource } from '../crypto/ApiSecretLocalSource';
import { ApiSecretRemoteSource } from '../crypto/ApiSecretRemoteSource';
import { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import { appUserClient } from '../http/hostClients';
import { sessionEndObservable } from '../session/signedInUser';
import { once } from './once';

export const userApiSecretRemoteSource = () => new ApiSecretRemoteSource(appUserClient);

/** Sign keys of the user API. The next user may be at another data centre, which knows none of them. */
export const getUserApiSecretRepository = once(() => {
  const repository = new ApiSecretRepository(new ApiSecretLocalSource(), userApiSecretRemoteSource());
  sessionEndObservable.subscribe(() => repository.resetSerial());
  return repository;
});
