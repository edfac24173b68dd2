import { personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** The host's pages that the personal center opens. */
export interface RTNProfileTurboModuleSpec {
  getShowDeveloperView(): Promise<boolean>;
  gotoDeveloperView(): Promise<unknown>;
  /** Only some hosts have it. The page hides the row when it is missing. */
  gotoPermissionManagerView?(): unknown;
  /** iOS only. */
  gotoSiriCommandViewController?(): unknown;
  gotoAlexaAuthPageViewController(): unknown;
}

export const RTNProfileTurboModule = hostContract(
  registryModule<RTNProfileTurboModuleSpec>('RTNProfileTurboModule'),
  { getShowDeveloperView: quick, gotoDeveloperView: personal },
);
