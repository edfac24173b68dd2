import { ProductRepositoryDefault } from '../products/ProductRepositoryDefault';
import { getFeatureCacheService } from './getFeatureCacheService';
import { once } from './once';

export const getProductRepository = once(() => new ProductRepositoryDefault(getFeatureCacheService()));
