type BeginLoad = () => () => boolean;

/**
 * Orders overlapping loads of one thing. Call the returned function when a load begins, and what that returns when the
 * answer has arrived: false means that a newer load has overtaken this one, and its answer has to be dropped.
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

/**
 * Makes all loads under way drop their answers, because something newer is known already. The returned function tells
 * whether that is still the newest.
 */
export function dropLoads(begin: BeginLoad): () => boolean {
  const isNewest = begin();
  isNewest();
  return isNewest;
}
