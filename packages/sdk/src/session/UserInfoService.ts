/*
 * Keeps the user's information in a shared value and offers it as an observable next to the API's
 * operations. `getUserInfoFromServer` only returns what it fetched; `refresh` also updates the
 * shared value.
 */
import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserApi } from '../cloud/user/UserApi';
import { attempt } from '../log/attempt';
import { userValue } from './userValue';

export function userInfoService(api: UserApi) {
  const operations = payloadsOf(api, transformResponsePromise);
  const userInfo = userValue<Record<string, unknown>>({});
  return {
    ...operations,
    getUserInfoFromServer: operations.getUserInfo,
    userInfoObservable: userInfo.observable,

    /** Loads the user's information. When that fails, the present one stays. */
    async refresh(): Promise<void> {
      // A refusal by the cloud doesn't reject `refresh`, so callers can't tell from it whether
      // anything was loaded.
      await attempt('UserInfoService', userInfo.load(operations.getUserInfo));
    },
  };
}
