import type { Edition } from '../Edition';

/** The inbox for callers outside. The plug-ins use `IotInboxApiRemote`. */
export const iotInboxEndpoints = ({ iot }: Pick<Edition, 'iot'>) => ({
  getInboxLatest: () => iot.get('/user/inbox/latest'),

  getInboxLatestDetail: () => iot.get('user/inbox/latest/detail'),

  getInboxMessages(offset: number, limit: number, type: string, duid = '') {
    const page = { offset: String(offset), limit: String(limit), type };
    return iot.get('/user/inbox', duid ? { ...page, duid } : page);
  },
});
