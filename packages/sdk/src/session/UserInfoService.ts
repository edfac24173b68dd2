import { transformResponsePromise } from '../cloud/serviceReplies';
import type { UserApi } from '../cloud/user/UserApi';
import { QXHostLog } from '../log/QXHostLog';
import { LoadedValue } from '../state/LoadedValue';

type UserInfo = Record<string, unknown>;

/** Another user, as far as sharing a device with them needs it. */
export interface UserLookupRecord {
  /** Their account. */
  qxuid: string;
  /** To whom devices are shared. */
  qxiotUuid: string;
  nickname: string;
}

export interface ShareContactRecord extends UserLookupRecord {
  mobile?: string;
  email?: string;
}

export class UserInfoService {
  private readonly userInfo = new LoadedValue<UserInfo>({});
  readonly userInfoObservable = this.userInfo.observable;

  constructor(private readonly userApi: UserApi) {}

  /** When the cloud can't be asked, the user information stays as it is. */
  async refresh(): Promise<void> {
    const publish = this.userInfo.begin();
    try {
      publish(await this.getUserInfo());
    } catch (error) {
      QXHostLog.warn('UserInfoService', error);
    }
  }

  getUserInfo(): Promise<UserInfo> {
    return transformResponsePromise(this.userApi.getUserInfo());
  }

  getAppconfig(type: string): Promise<unknown> {
    return transformResponsePromise(this.userApi.getAppconfig(type));
  }

  /** The user with that phone number or e-mail address, if there is one. */
  queryUserInfo(username: string): Promise<UserLookupRecord | null | undefined> {
    return transformResponsePromise(this.userApi.queryUserInfo(username));
  }

  /** With whom the user has shared devices before. */
  getDeviceShareHistoryUsers(): Promise<ShareContactRecord[] | null> {
    return transformResponsePromise(this.userApi.getDeviceShareHistoryUsers());
  }
}
