import type { QXAmbitUserTurboModuleSpec } from '../../packages/sdk/src/host/QXAmbitUserTurboModule';
import { askUserApi } from '../featureCache';
import type { Implementation } from '../hostModule';
import { currentSession } from '../session';

export const QXAmbitUserTurboModule: Implementation<QXAmbitUserTurboModuleSpec> = {
  getQXUid: () => String(currentSession()?.uid ?? ''),
  getUserInfo: () => askUserApi('/api/v1/userInfo'),
};
