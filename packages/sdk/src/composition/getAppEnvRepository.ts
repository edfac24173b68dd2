import { AppEnvRepository } from '../environment/AppEnvRepository';
import { once } from './once';

export const getAppEnvRepository = once(() => new AppEnvRepository());
