import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserApi } from '../cloud/user/UserApi';
import { QXHostLog } from '../log/QXHostLog';
import { LoadedValue } from '../state/LoadedValue';

export function userInfoService(api: UserApi) {
  const operations = payloadsOf(api, transformResponsePromise);
  const userInfo = new LoadedValue<Record<string, unknown>>({});
  return {
    ...operations,
    userInfoObservable: userInfo.observable,

    /** When the cloud can't be asked, the user information stays as it is. */
    async refresh(): Promise<void> {
      const publish = userInfo.begin();
      try {
        const answer = await operations.getUserInfo();
        if (answer) publish(answer);
      } catch (error) {
        QXHostLog.warn('UserInfoService', error);
      }
    },
  };
}
