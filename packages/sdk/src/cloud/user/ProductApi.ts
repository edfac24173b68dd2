import type { ProductResponse } from '../../products/ProductResponse';
import type { Edition } from '../Edition';

export type ProductApi = ReturnType<typeof productApi>;

export const productApi = ({ user, paths }: Edition) => ({
  getProducts: () => user.get<ProductResponse>(paths.products),

  getProductResetWifiInfo: (model: string) => user.get('/api/v2/product/resetwifiinfo', { model }),
});
