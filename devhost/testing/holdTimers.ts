/** Stops all timers of this length that begin from now on. The returned function lets them end, and others begin. */
export function holdTimers(phone: Window, length: number): () => void {
  const { setTimeout } = phone;
  const held: (() => void)[] = [];
  const hold = (work: () => void, ms?: number) => {
    if (ms !== length) return setTimeout(work, ms);
    held.push(work);
    return 0;
  };
  phone.setTimeout = hold as typeof setTimeout;
  return () => {
    phone.setTimeout = setTimeout;
    for (const end of held) end();
  };
}
