import { online, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

export interface QXAmbitUserTurboModuleSpec {
  /** Empty, null or undefined when nobody is signed in. */
  getQXUid(): Promise<string | null | undefined>;
  /** The user's record, from the cloud or as the host has cached it. Null when there is none. */
  getUserInfo(fromCloud: boolean): Promise<Record<string, unknown> | null>;
}

export const QXAmbitUserTurboModule = hostContract(
  registryModule<QXAmbitUserTurboModuleSpec>('QXAmbitUserTurboModule'),
  {
    getQXUid: { ...quick, isText: true },
    getUserInfo: fromCloud => ({ ...(fromCloud ? online : quick), isRecord: true }),
  },
);
