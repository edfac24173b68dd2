/*
 * Builds one user auth service for each edition, with the auth API and sign-key service of that
 * same edition.
 */
import { userAuthApi } from '../cloud/user/UserAuthApi';
import { userAuthService } from '../session/UserAuthService';
import { getApiSecretService } from './getApiSecretService';
import { perEdition } from './perEdition';

export const getUserAuthService = perEdition(edition =>
  userAuthService(userAuthApi(edition), getApiSecretService(edition), edition),
);
