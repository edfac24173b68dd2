import { QXStorage } from '../storage/QXStorage';
import { once } from './once';

/** The store of all repositories. The plug-ins share it too, since each opens it under this name. */
export const getFeatureStorage = once(() => new QXStorage('qx_feature_storage'));
