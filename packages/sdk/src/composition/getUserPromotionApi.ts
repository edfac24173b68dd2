/*
 * Creates the promotion API on first use and keeps it.
 */
import { UserPromotionApi } from '../messages/UserPromotionApi';
import { once } from './once';

export const getUserPromotionApi = once(() => new UserPromotionApi());
