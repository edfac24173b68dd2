import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from './errors/logFailure';

/**
 * What a page asks when it opens, and anew when what it asks about is another: nothing until the answer comes, and
 * nothing new when it fails.
 */
export function useAnswer<Answer, About extends string | boolean | undefined = undefined>(
  name: string,
  ask: (about: About) => Promise<Answer>,
  ...[about]: undefined extends About ? [about?: About] : [about: About]
): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  const question = useEffectEvent(ask);
  useEffect(() => {
    let isWanted = true;
    question(about as About).then(
      told => isWanted && setAnswer(() => told),
      error => logFailure(name, error),
    );
    return () => {
      isWanted = false;
    };
  }, [name, about]);
  return answer;
}
