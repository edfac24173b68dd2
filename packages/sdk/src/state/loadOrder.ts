type BeginLoad = () => () => boolean;

/**
 * Orders overlapping loads of one thing. Call the returned function when a load begins, and what that returns when the
 * answer has arrived: it takes over from all older loads. False means that a newer one has done so already, and that this
 * answer has to be dropped.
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
  const takeOver = begin();
  takeOver();
  return takeOver;
}
