import { registryModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

export interface QXAmbitUserTurboModuleSpec {
  getQXUid(): Promise<string | null | undefined>;
  getUserInfo(fromCloud: boolean): Promise<Record<string, unknown>>;
}

export const QXAmbitUserTurboModule = recordAnswers(
  registryModule<QXAmbitUserTurboModuleSpec>('QXAmbitUserTurboModule'),
  ['getUserInfo'],
);
