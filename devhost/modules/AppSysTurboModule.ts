import type { AppSysTurboModuleSpec } from '../../packages/sdk/src/host/AppSysTurboModule';
import type { Implementation } from '../hostModule';

export const AppSysTurboModule: Implementation<AppSysTurboModuleSpec> = {
  jumpToNativePage: () => undefined,
};
