import type { Edition } from '../Edition';

/** For callers outside. The plug-ins use `ProfileRepository`, which has the phone app sign out. */
export const iotUserApi = ({ iot }: Pick<Edition, 'iot'>) => ({
  logout: () => iot.post('/auth/logout'),
});
