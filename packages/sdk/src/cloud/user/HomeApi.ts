import type { Edition } from '../Edition';

export type HomeApi = ReturnType<typeof homeApi>;

export const homeApi = ({ home }: Edition) => ({
  getHomeInfo: () => home.get('/api/v1/getHomeDetail'),

  getDevicesOrder: (homeId: number) => home.get(`/api/v1/home/${homeId}/devices/order`, { type: 'HOME' }),

  saveDevicesOrder: (homeId: number, order: object) =>
    home.post(`/api/v1/home/${homeId}/devices/order`, order),
});
