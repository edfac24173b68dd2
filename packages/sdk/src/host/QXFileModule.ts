import { tableModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

export interface QXFileModuleSpec {
  downloadFile(
    url: string,
    fileName: string,
    purpose: 'AUTH' | 'DEVICEPAIRING',
  ): Promise<{ path?: string } | null>;
  readFileAsBase64(path: string): Promise<string>;
}

export const QXFileModule = recordAnswers(tableModule<QXFileModuleSpec>('QXFileModule', []), [
  'downloadFile',
]);
