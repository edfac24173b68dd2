import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductService } from '@norvane/sdk/src/composition/getProductService';

/** What the catalogue calls the product. */
export async function findProductName(model?: string): Promise<string | undefined> {
  if (!model) return undefined;
  const catalogue = await getProductService(full).getProductReponseCacheFirst();
  const products = catalogue?.categoryDetailList.flatMap(({ productList = [] }) => productList);
  return products?.find(product => product.model === model)?.name;
}
