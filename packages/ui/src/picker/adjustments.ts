import { isIOS } from '@norvane/sdk/src/platform/platform';

/**
 * What a screen reader does with a wheel or a slider. iPhones know that from its role, and would offer these as further
 * actions, by their English names.
 */
export const adjustments = isIOS() ? undefined : [{ name: 'increment' }, { name: 'decrement' }];
