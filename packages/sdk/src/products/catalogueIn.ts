import { recordsIn } from '../cloud/recordsIn';
import { withTexts } from '../cloud/withTexts';
import { withoutNulls } from '../text/withoutNulls';
import type { ProductRecord, ProductResponse } from './ProductResponse';

/** Reads the catalogue in an answer. Returns null for any other answer, so that it can't replace a good catalogue. */
export function catalogueIn(answer: unknown): ProductResponse | null {
  const catalogue: Partial<ProductResponse> = Object(withoutNulls(answer));
  if (!Array.isArray(catalogue.categoryDetailList)) return null;
  const details = catalogue.categoryDetailList.filter(({ category }) => category);
  if (!details.every(({ productList = [] }) => Array.isArray(productList))) return null;
  const categoryDetailList = details.map(({ productList = [], ...detail }) => ({
    ...detail,
    productList: recordsIn<ProductRecord>(productList).map(productIn),
  }));
  return { ...catalogue, categoryDetailList };
}

/** What is no list becomes an empty one. */
const productIn = ({ pictures = [], productTags = [], ...product }: ProductRecord): ProductRecord => ({
  ...withTexts(product, 'name', 'model'),
  pictures: Array.from(pictures, ({ colors = [], ...picture }) => ({
    ...picture,
    colors: Array.from(colors),
  })),
  productTags: Array.from(productTags),
});
