import { AppSystemRepositoryDefault } from '../environment/AppSystemRepositoryDefault';
import { once } from './once';

export const getAppSystemRepository = once(() => new AppSystemRepositoryDefault());
