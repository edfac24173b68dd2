import { ApiSecretLocalSource } from '../crypto/ApiSecretLocalSource';
import { ApiSecretRemoteSource } from '../crypto/ApiSecretRemoteSource';
import { ApiSecretRepository } from '../crypto/ApiSecretRepository';
import { gereralAccountClient } from './gereralAccountClient';
import { once } from './once';

export const apiSecretRemoteSource = () => new ApiSecretRemoteSource(gereralAccountClient);

/** Sign keys of the account API. */
export const getApiSecretRepository = once(
  () => new ApiSecretRepository(new ApiSecretLocalSource(), apiSecretRemoteSource()),
);
