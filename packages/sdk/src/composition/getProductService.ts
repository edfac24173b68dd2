/*
 * Builds one product service for each edition, from that edition's product API and the feature
 * cache service.
 */
import { productApi } from '../cloud/user/ProductApi';
import { ProductService } from '../products/ProductService';
import { getFeatureCacheService } from './getFeatureCacheService';
import { perEdition } from './perEdition';

export const getProductService = perEdition(
  edition => new ProductService(getFeatureCacheService(), productApi(edition)),
);
