import { tableModule } from '../platform/modules';

export interface QXFileTurboModuleSpec {
  uploadLogsByApp(): Promise<unknown>;
}

export const QXFileTurboModule = tableModule<QXFileTurboModuleSpec>('QXFileTurboModule', [
  'harmony',
  'other',
]);
