import { titles } from '../../plugin/features/feature_personal_center/src/root/titles';

/** The pages of the personal center. The phone app can open each of them. */
export const firstPages = Object.keys(titles);
