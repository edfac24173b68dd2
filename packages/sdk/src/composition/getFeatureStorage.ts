import { QXStorage } from '../storage/QXStorage';
import { once } from './once';

/** The store that all repositories share, and that all plug-ins open under the same name. */
export const getFeatureStorage = once(() => new QXStorage('qx_feature_storage'));
