import type { ProductCategory } from './ProductCategory';
import type { ProductResponse } from './ProductResponse';
import type { ProductService } from './ProductService';

/** The catalogue, for pages that need it once. Each call asks the host again. */
export class ProductRepositoryDefault {
  constructor(private readonly productService: Pick<ProductService, 'findCatalogue'>) {}

  loadProducts(): Promise<ProductResponse | null> {
    return this.productService.findCatalogue();
  }

  getProducts(): Promise<ProductResponse | null> {
    return this.loadProducts();
  }

  /** Whether the catalogue has products of this category. */
  async isSupportProductCategory(category: ProductCategory): Promise<boolean> {
    const catalogue = await this.getProducts();
    const detail = catalogue?.categoryDetailList.find(
      ({ category: { code } }) => code === category.getCode(),
    );
    return Boolean(detail?.productList?.length);
  }
}
