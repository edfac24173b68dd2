import { registryModule } from '../platform/modules';
import { recordAnswers } from './recordAnswers';

export interface QXAmbitUserTurboModuleSpec {
  getQXUid(): Promise<string | null | undefined>;
  /** Fresh from the cloud, or what the host keeps of the user. Null when that is nothing. */
  getUserInfo(fromCloud: boolean): Promise<Record<string, unknown> | null>;
}

export const QXAmbitUserTurboModule = recordAnswers(
  registryModule<QXAmbitUserTurboModuleSpec>('QXAmbitUserTurboModule'),
  ['getUserInfo'],
);
