import { lengthy } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface QXFileTurboModuleSpec {
  uploadLogsByApp(): Promise<unknown>;
}

export const QXFileTurboModule = hostContract(
  tableModule<QXFileTurboModuleSpec>('QXFileTurboModule', ['harmony', 'other']),
  { uploadLogsByApp: lengthy },
);
