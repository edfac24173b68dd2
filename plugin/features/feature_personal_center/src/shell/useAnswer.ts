import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useIsOffline } from './useIsOffline';

/**
 * The answer to a question that a page asks when it opens, when `about` changes and when the network is back. It is
 * undefined until the answer comes, and when that fails.
 */
export function useAnswer<Answer, About extends string | boolean | undefined = undefined>(
  name: string,
  ask: (about: About) => Promise<Answer>,
  ...[about]: undefined extends About ? [about?: About] : [about: About]
): Answer | undefined {
  const [told, setTold] = useState<{ about?: About; answer: Answer }>();
  const question = useEffectEvent(ask);
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useIsOffline(countReturn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer without network can lack what the cloud knows
  useEffect(() => {
    let isWanted = true;
    question(about as About).then(
      answer => isWanted && setTold({ about, answer }),
      error => QXLog.error(name, error),
    );
    return () => {
      isWanted = false;
    };
  }, [name, about, returns]);
  return told?.about === about ? told?.answer : undefined;
}
