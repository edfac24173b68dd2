import type { MallUserProfile } from '@norvane/sdk/src/profile/MallRemoteSource';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { logFailure } from '../../shell/errors/logFailure';
import { type MallField, updateMallUserProfile } from '../../shell/mallProfile/mallUserProfile';
import { showToast } from '../../shell/overlays/showToast';
import { useKnownUser } from '../../shell/user/useUid';

/** Writes a field of the mall profile, and says so when that fails. */
export function useMallChange() {
  const run = usePageTask();
  const uid = useKnownUser();
  return async <Field extends MallField>(field: Field, value: NonNullable<MallUserProfile[Field]>) => {
    try {
      await run(() => updateMallUserProfile(field, value, uid));
    } catch (error) {
      logFailure('更新商城用户信息失败 err=', error);
      showToast(getErrorMessage(error));
    }
  };
}
