import { online, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface QXAmbitUserTurboModuleSpec {
  /** Empty or nothing when nobody is signed in. */
  getQXUid(): Promise<string | null | undefined>;
  /** Fresh from the cloud, or what the host keeps of the user. Null when that is nothing. */
  getUserInfo(fromCloud: boolean): Promise<Record<string, unknown> | null>;
}

export const QXAmbitUserTurboModule = hostContract(
  registryModule<QXAmbitUserTurboModuleSpec>('QXAmbitUserTurboModule'),
  {
    getQXUid: { ...quick, isText: true },
    getUserInfo: fromCloud => ({ ...(fromCloud ? online : quick), isRecord: true }),
  },
);
