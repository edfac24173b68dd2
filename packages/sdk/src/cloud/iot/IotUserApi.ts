import type { Edition } from '../Edition';

export const iotUserApi = ({ iot }: Pick<Edition, 'iot'>) => ({
  logout: () => iot.post('/auth/logout'),
});
