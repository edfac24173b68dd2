import { registryModule } from '../platform/modules';

export interface NativePageJump {
  /** "APP", "PLUGIN", "OTHER" or another type that a promotion holds. */
  type: string;
  url: string;
  param: unknown;
}

export interface AppSysTurboModuleSpec {
  jumpToNativePage(jump: NativePageJump): unknown;
}

export const AppSysTurboModule = registryModule<AppSysTurboModuleSpec>('AppSysTurboModule');
