import { authApi } from '../cloud/user/AuthApi';
import { ApiSecretService } from '../crypto/ApiSecretService';
import { perEdition } from './perEdition';

export const getApiSecretService = perEdition(edition => new ApiSecretService(authApi(edition)));
