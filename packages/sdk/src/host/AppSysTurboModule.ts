import { registryModule } from '../platform/modules';

export interface NativePageJump {
  /** "APP", "PLUGIN", "OTHER" or another type that a promotion holds. */
  type: string;
  url: string;
  param: unknown;
}

export interface AppSysTurboModuleSpec {
  /**
   * "norvaneApp://Profile" opens the personal center, with the initial properties that `param.extra` holds as JSON text.
   * "norvaneApp://DevicePlugin" opens the plug-in of the device `param.duid`.
   */
  jumpToNativePage(jump: NativePageJump): unknown;
}

export const AppSysTurboModule = registryModule<AppSysTurboModuleSpec>('AppSysTurboModule');
