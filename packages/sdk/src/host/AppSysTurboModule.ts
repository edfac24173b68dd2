import { registryModule } from '../platform/modules';

export interface NativePageJump {
  /** "APP", "PLUGIN", "OTHER", or what a promotion record names. */
  type: string;
  url: string;
  param: unknown;
}

export interface AppSysTurboModuleSpec {
  jumpToNativePage(jump: NativePageJump): unknown;
}

export const AppSysTurboModule = registryModule<AppSysTurboModuleSpec>('AppSysTurboModule');
