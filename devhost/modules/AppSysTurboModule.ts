/*
 * Accepts a call to jump to a native page and answers nothing; no page opens.
 */
import type { AppSysTurboModuleSpec } from '../../packages/sdk/src/host/AppSysTurboModule';
import { type Implementation, takes } from '../hostModule';

export const AppSysTurboModule: Implementation<AppSysTurboModuleSpec> = {
  jumpToNativePage: takes(1, () => undefined),
};
