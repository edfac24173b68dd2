import type { MallUserProfile } from '@norvane/sdk/src/profile/MallRemoteSource';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { reportFailure } from '../../shell/errors/reportFailure';
import {
  type MallField,
  syncMallUserProfile,
  updateMallUserProfile,
} from '../../shell/mallProfile/mallUserProfile';
import { useInfoStore } from '../../shell/user/useInfoStore';

/** Writes a field of the mall profile, and says so when that fails. */
export function useMallChange() {
  const run = usePageTask();
  const uid = useInfoStore(store => store.qxuid);
  return async <Field extends MallField>(field: Field, value: NonNullable<MallUserProfile[Field]>) => {
    try {
      await run(() => updateMallUserProfile(field, value, uid));
    } catch (error) {
      reportFailure('更新商城用户信息失败 err=', error);
      // The mall may have saved it although its answer got lost. Saving a birthday twice uses up its one correction.
      syncMallUserProfile(uid);
    }
  };
}
