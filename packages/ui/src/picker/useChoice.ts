import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The value that a picker shows: the caller's, until the user chooses another one. When `given` changes, the caller's
 * value is read again. Use `latest` in callbacks: several wheels can stop before the picker renders again.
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
