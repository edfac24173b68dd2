/** A lazy singleton. A constructor that throws is tried again at the next call. */
export function once<Built extends object>(build: () => Built): () => Built {
  let kept: Built | undefined;
  return () => {
    kept ??= build();
    return kept;
  };
}
