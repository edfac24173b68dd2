import { useLayoutEffect, useRef, useState } from 'react';

/**
 * What a picker shows: what its owner gives, read anew whenever that changes, until a wheel settles on something else.
 * Wheels can settle together, before the picker renders again: so `latest` answers for what is chosen already.
 */
export function useChoice<Choice>(given: string | undefined, read: () => Choice) {
  const [last, setLast] = useState(() => ({ given, choice: read() }));
  const current = last.given === given ? last : { given, choice: read() };
  if (current !== last) setLast(current);

  const latest = useRef(current.choice);
  useLayoutEffect(() => {
    latest.current = current.choice;
  });

  return {
    choice: current.choice,
    latest: () => latest.current,
    choose(choice: Choice) {
      latest.current = choice;
      setLast({ given, choice });
    },
  };
}
