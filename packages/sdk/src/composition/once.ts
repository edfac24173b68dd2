/** Builds something when it is first asked for, and keeps it. If `build` throws, the next call tries again. */
export function once<Built extends object>(build: () => Built): () => Built {
  let kept: Built | undefined;
  return () => {
    kept ??= build();
    return kept;
  };
}
