type BeginLoad = () => () => boolean;

/**
 * Orders overlapping loads of one thing. Call it when a load begins, and what it returns when the answer is there:
 * false means that a newer load has overtaken it, and its answer is dropped.
 */
export function loadOrder(): BeginLoad {
  let begun = 0;
  let newest = 0;
  return () => {
    begun += 1;
    const load = begun;
    return () => {
      if (load < newest) return false;
      newest = load;
      return true;
    };
  };
}

/** Makes all loads under way drop their answers, because something newer is known already. */
export function dropLoads(begin: BeginLoad): void {
  const isNewest = begin();
  isNewest();
}
