import type { SystemInsets } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { create } from 'zustand';

/** The insets that an Android host has reported. Zeros until then. */
export const useQXSafeAreaStore = create<SystemInsets>(() => ({ top: 0, bottom: 0, left: 0, right: 0 }));
