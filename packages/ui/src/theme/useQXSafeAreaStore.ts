import type { SystemInsets } from '@norvane/sdk/src/host/QXAmbitAppSysTurboModule';
import { create } from 'zustand';

/** What an Android host reports of its system bars; zeros until it has. */
export const useQXSafeAreaStore = create<SystemInsets>(() => ({ top: 0, bottom: 0, left: 0, right: 0 }));
