/** Hermes has these two methods, but not everything in `es2023.array`. So tsconfig.product.json can't include that. */
interface ReadonlyArray<T> {
  findLast(isSought: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(isSought: (value: T, index: number, array: readonly T[]) => unknown): number;
}

interface Array<T> {
  findLast(isSought: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(isSought: (value: T, index: number, array: T[]) => unknown): number;
}
