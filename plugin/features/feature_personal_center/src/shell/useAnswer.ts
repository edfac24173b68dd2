import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from './errors/logFailure';

/**
 * What a page asks when it opens, and anew when what it asks about is another: nothing until the answer comes, and
 * when it fails.
 */
export function useAnswer<Answer, About extends string | boolean | undefined = undefined>(
  name: string,
  ask: (about: About) => Promise<Answer>,
  ...[about]: undefined extends About ? [about?: About] : [about: About]
): Answer | undefined {
  const [told, setTold] = useState<{ about?: About; answer: Answer }>();
  const question = useEffectEvent(ask);
  useEffect(() => {
    let isWanted = true;
    question(about as About).then(
      answer => isWanted && setTold({ about, answer }),
      error => logFailure(name, error),
    );
    return () => {
      isWanted = false;
    };
  }, [name, about]);
  return told?.about === about ? told?.answer : undefined;
}
