import { ProductRepositoryDefault } from '../products/ProductRepositoryDefault';
import { signIn } from './editions/signIn';
import { getProductService } from './getProductService';
import { once } from './once';

export const getProductRepository = once(() => new ProductRepositoryDefault(getProductService(signIn)));
