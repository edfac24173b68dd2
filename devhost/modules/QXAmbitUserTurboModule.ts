import type { QXAmbitUserTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitUserTurboModule';
import { askUserApi } from '../featureCache';
import { type Implementation, takes } from '../hostModule';
import { currentSession } from '../session';

export const QXAmbitUserTurboModule: Implementation<QXAmbitUserTurboModuleSpec> = {
  getQXUid: () => String(currentSession()?.uid ?? ''),
  getUserInfo: takes(1, () => askUserApi('/api/v1/userInfo')),
};
