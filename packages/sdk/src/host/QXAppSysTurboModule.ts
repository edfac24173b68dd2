import { needed, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface AppBuildConfig {
  /** True for a test build of the phone app. */
  testMode: boolean;
  versionName?: string;
  versionCode: string | number;
}

export type LogLevel = 'debug' | 'log' | 'info' | 'warn' | 'error';

type EventParams = Record<string, unknown>;

export interface QXAppSysTurboModuleSpec extends Record<LogLevel, (tag: string, text: string) => unknown> {
  getAppBuildConfig(): Promise<AppBuildConfig>;
  getNetworkReachable(): Promise<{ isReachable: boolean }>;
  eventCommonV2WithEventIDDict?(page: string, key: string, params: EventParams): unknown;
  eventRecordView?(from: string, to: string, durationMs: number, params: EventParams): unknown;
  /** iOS only. */
  getPluginStore?(): Promise<Record<string, string>>;
  /** iOS only. */
  savePluginStatus?(key: string, text: string): Promise<unknown>;
  closePlugin(): unknown;
  apiCodecString(content: string, signKey: string, flag: false): Promise<string>;
  /** HarmonyOS only. On other systems, `QXAppSysModule` has these constants as properties. */
  getNativeConstants?(): Promise<{ apiLevel: number }>;
}

export const QXAppSysTurboModule = hostContract(
  registryModule<QXAppSysTurboModuleSpec>('QXAppSysTurboModule'),
  {
    getAppBuildConfig: { ...quick, isRecord: true },
    getNetworkReachable: { ...quick, isRecord: true },
    getPluginStore: { ...quick, isRecord: true },
    savePluginStatus: quick,
    apiCodecString: needed,
    getNativeConstants: { ...quick, isRecord: true },
  },
);
