import { attempt } from '@norvane/sdk/src/log/attempt';
import { type DependencyList, useEffect, useState } from 'react';

/** What a page asks when it opens: nothing until the answer comes, and nothing when it fails, which is logged. */
export function useAnswer<Answer>(
  name: string,
  ask: () => Promise<Answer>,
  deps: DependencyList = [],
): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what the question depends on.
  useEffect(() => {
    let isWanted = true;
    attempt(name, ask()).then(told => isWanted && setAnswer(() => told));
    return () => {
      isWanted = false;
    };
  }, deps);
  return answer;
}
