import { signHeaders } from '../../http/headers';
import type { Edition } from '../Edition';

/** The endpoints that the services and `ProfileRemoteSource` have in common. */
export const ownAccountApi = ({ user }: Pick<Edition, 'user'>) => ({
  changeNickName: (nickname: string) => user.post('/api/v1/changeNickname', { nickname }),

  /** `k` and `ks` are a sign key and its seed. The password is encrypted under that key. */
  setPassword: (password: string, k: string, ks: string) =>
    user.post('/api/v3/user/password/set', { password }, signHeaders({ k, ks })),

  getMallToken: () => user.get<{ token?: string } | null>('/api/v1/mall/at', { mallType: 'MAINLAND_MALL' }),

  bindThirdPlatform: (platform: string, platforminfo: string, authcode?: string) =>
    user.post('/api/v1/third/bind', { platform, platforminfo, ...(authcode && { authcode }) }),

  getThirdPlatformBindingList: () => user.get<string[] | null>('/api/v1/third/bindinglist'),

  unbindThirdPlatform: (platform: string) => user.post('/api/v1/third/unbind', { platform }),
});
