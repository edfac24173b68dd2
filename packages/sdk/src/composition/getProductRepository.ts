/*
 * Keeps a single product repository, tied to the product service of the `general` edition and not
 * selectable by callers.
 */
import { ProductRepositoryDefault } from '../products/ProductRepositoryDefault';
import { general } from './editions/general';
import { getProductService } from './getProductService';
import { once } from './once';

export const getProductRepository = once(() => new ProductRepositoryDefault(getProductService(general)));
