import { personal, quick } from '../limits/limits';
import { registryModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Pages of the host to which the personal center leads. */
export interface RTNProfileTurboModuleSpec {
  getShowDeveloperView(): Promise<boolean>;
  gotoDeveloperView(): Promise<unknown>;
  /** Some hosts only: a page offers it where it exists. */
  gotoPermissionManagerView?(): unknown;
  /** iOS only. */
  gotoSiriCommandViewController?(): unknown;
  gotoAlexaAuthPageViewController(): unknown;
}

export const RTNProfileTurboModule = hostContract(
  registryModule<RTNProfileTurboModuleSpec>('RTNProfileTurboModule'),
  { getShowDeveloperView: quick, gotoDeveloperView: personal },
);
