import { lengthy, needed, personal, quick } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';
import type { QXAppSysTurboModuleSpec } from './QXAppSysTurboModule';

/** The phone app's classic module. It exists on iOS and Android only. */
export interface QXAppSysModuleSpec
  extends Pick<
    QXAppSysTurboModuleSpec,
    'eventCommonV2WithEventIDDict' | 'eventRecordView' | 'closePlugin' | 'apiCodecString'
  > {
  /** The host's feature level. Features that need a newer host check it. */
  readonly apiLevel: number;
  readonly userId: string;
  readonly systemInfo: unknown;
  readonly appVersion: string;
  readonly appBuildVersion: string;
  readonly clientID: string;
  reload?(): unknown;
  getSystemMedia?(): Promise<unknown>;
  uploadFilesToOss?(files: unknown): Promise<unknown>;
  fileInternalBug?(
    title: string,
    module: string,
    model: string,
    summary: string,
    detail: string,
    occurTime: unknown,
    deviceInfo: unknown,
    filePaths: string[],
    cleanUpRecord: boolean,
  ): Promise<unknown>;
  getFeatureScope?(scope: string): Promise<unknown>;
}

export const QXAppSysModule = hostContract(tableModule<QXAppSysModuleSpec>('QXAppSysModule', []), {
  apiCodecString: needed,
  getSystemMedia: personal,
  uploadFilesToOss: lengthy,
  fileInternalBug: lengthy,
  getFeatureScope: quick,
});
