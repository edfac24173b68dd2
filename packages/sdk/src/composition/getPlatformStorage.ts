import { PlainStoreImpl } from '../storage/PlainStoreImpl';
import { once } from './once';

/** The platform's own key-value store, for what isn't private. */
export const getPlatformStorage = once(() => new PlainStoreImpl());
