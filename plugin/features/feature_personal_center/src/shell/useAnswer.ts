import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useState } from 'react';
import { useUpToDate } from './useUpToDate';

/**
 * The answer to a question that a page asks when it opens, when `about` changes and when the network or the user is
 * back: until then, an answer can lack what the cloud knows. It is undefined until the answer comes, and when that fails.
 */
export function useAnswer<Answer, About extends string | boolean | undefined = undefined>(
  name: string,
  ask: (about: About) => Promise<Answer>,
  ...[about]: undefined extends About ? [about?: About] : [about: About]
): Answer | undefined {
  const [told, setTold] = useState<{ about?: About; answer: Answer }>();
  const [begin] = useState(loadOrder);
  useUpToDate(async () => {
    const takeOver = begin();
    try {
      const answer = await ask(about as About);
      if (takeOver()) setTold({ about, answer });
    } catch (error) {
      QXLog.error(name, error);
    }
  }, about);
  return told?.about === about ? told?.answer : undefined;
}
