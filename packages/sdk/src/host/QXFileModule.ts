import { lengthy, needed, online } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface QXFileModuleSpec {
  downloadFile(
    url: string,
    fileName: string,
    purpose: 'AUTH' | 'DEVICEPAIRING',
  ): Promise<{ path?: string } | null>;
  readFileAsBase64(path: string): Promise<string>;
}

export const QXFileModule = hostContract(tableModule<QXFileModuleSpec>('QXFileModule', []), {
  // A new user waits for their picture at sign-in. Device plug-ins download larger files.
  downloadFile: (_url, _fileName, purpose) => ({
    ...(purpose === 'AUTH' ? online : lengthy),
    isRecord: true,
  }),
  readFileAsBase64: needed,
});
