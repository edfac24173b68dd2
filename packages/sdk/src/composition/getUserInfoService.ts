/*
 * Wraps the user API in one user info service for each edition.
 */
import { userApi } from '../cloud/user/UserApi';
import { userInfoService } from '../session/UserInfoService';
import { perEdition } from './perEdition';

export const getUserInfoService = perEdition(edition => userInfoService(userApi(edition)));
