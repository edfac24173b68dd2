import { lengthy } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';
import type { QXFileModuleSpec } from './QXFileModule';

interface QXFileTurboModuleSpec extends Partial<Pick<QXFileModuleSpec, 'downloadFile'>> {
  uploadLogsByApp(): Promise<unknown>;
}

export const QXFileTurboModule = hostContract(
  tableModule<QXFileTurboModuleSpec>('QXFileTurboModule', ['harmony', 'other']),
  { uploadLogsByApp: lengthy, downloadFile: { ...lengthy, isRecord: true } },
);
