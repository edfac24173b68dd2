import { withoutNulls } from '../text/withoutNulls';
import type { ProductResponse } from './ProductResponse';

/** Reads the catalogue in an answer. Returns null for any other answer, so that it can't replace a good catalogue. */
export function catalogueIn(answer: unknown): ProductResponse | null {
  const catalogue: Partial<ProductResponse> = Object(withoutNulls(answer));
  if (!Array.isArray(catalogue.categoryDetailList)) return null;
  const details = catalogue.categoryDetailList.filter(({ category }) => category);
  if (!details.every(({ productList = [] }) => Array.isArray(productList))) return null;
  return { ...catalogue, categoryDetailList: details };
}
