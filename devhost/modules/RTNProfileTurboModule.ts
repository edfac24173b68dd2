import type { RTNProfileTurboModuleSpec } from '../../packages/sdk/src/host/RTNProfileTurboModule';
import type { Implementation } from '../hostModule';
import { parameters } from '../parameters';
import { hostApp } from './hostApp';

const opened = () => undefined;

export const RTNProfileTurboModule: Partial<Implementation<RTNProfileTurboModuleSpec>> = {
  getShowDeveloperView: () => hostApp.isForTesting,
  gotoDeveloperView: opened,
  gotoPermissionManagerView: opened,
  gotoAlexaAuthPageViewController: opened,
  ...(parameters.system === 'ios' && { gotoSiriCommandViewController: opened }),
};
