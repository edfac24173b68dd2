import type { ShareContactRecord, UserLookupRecord } from '../../session/userRecords';
import type { Edition } from '../Edition';

export type UserApi = ReturnType<typeof userApi>;

export const userApi = ({ user }: Pick<Edition, 'user'>) => ({
  logout: () => user.post('/api/v1/logout'),

  getUserInfo: () => user.get<Record<string, unknown>>('/api/v1/userInfo'),

  getAppconfig: (type: string) => user.get('/api/v2/appconfig', { type }),

  /** Finds a user by phone number or e-mail address. */
  queryUserInfo: (username: string) =>
    user.get<UserLookupRecord | null | undefined>('/api/v1/queryUser', { username }),

  /** The people with whom the user has shared devices before. */
  getDeviceShareHistoryUsers: () =>
    user.post<ShareContactRecord[] | null>('/api/v1/getDeviceShareHistoryUsers'),
});
