/** Builds when first called, and keeps what was built. */
export function once<Built extends object>(build: () => Built): () => Built {
  let kept: Built | undefined;
  return () => {
    kept ??= build();
    return kept;
  };
}
