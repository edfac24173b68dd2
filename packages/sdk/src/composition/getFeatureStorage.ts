import { QXStorage } from '../storage/QXStorage';
import { once } from './once';

/** Shared by all repositories, and by all plug-ins: they open it under the same name. */
export const getFeatureStorage = once(() => new QXStorage('qx_feature_storage'));
