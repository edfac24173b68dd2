import type { FeatureCacheService } from '../session/FeatureCacheService';
import type { ProductCategory } from './ProductCategory';
import type { ProductResponse } from './ProductResponse';

/** The catalogue that the host keeps, read anew at every call. */
export class ProductRepositoryDefault {
  constructor(private readonly featureCacheService: FeatureCacheService) {}

  loadProducts(): Promise<ProductResponse | null> {
    return this.featureCacheService.loadProducts();
  }

  getProducts(): Promise<ProductResponse | null> {
    return this.loadProducts();
  }

  /** Whether the maker sells products of that kind here. */
  async isSupportProductCategory(category: ProductCategory): Promise<boolean> {
    const catalogue = await this.getProducts();
    const detail = catalogue?.categoryDetailList.find(
      ({ category: { code } }) => code === category.getCode(),
    );
    return Boolean(detail?.productList?.length);
  }
}
