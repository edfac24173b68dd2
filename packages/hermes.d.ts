/** Hermes knows these two of an edition that it lacks otherwise: see the libraries in tsconfig.product.json. */
interface ReadonlyArray<T> {
  findLast(isSought: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(isSought: (value: T, index: number, array: readonly T[]) => unknown): number;
}

interface Array<T> {
  findLast(isSought: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(isSought: (value: T, index: number, array: T[]) => unknown): number;
}
