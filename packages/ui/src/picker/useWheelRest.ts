import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { createContext, useState } from 'react';

interface WheelRest {
  turns(wheel: string, isTurning: boolean): void;
  /** Runs an action as soon as no wheel turns. A wheel that never tells of its end holds it up only for a while. */
  wait(action: () => void): void;
  forget(): void;
}

/** Where wheels tell that they turn. */
export const WheelRestContext = createContext<Pick<WheelRest, 'turns'>>({ turns: () => {} });

const longestTurnMs = 3000;

/** Lets something wait for the wheels of a picker to come to rest. */
export function useWheelRest(): WheelRest {
  const limit = useTimer();
  const [rest] = useState((): WheelRest => {
    const turning = new Set<string>();
    let waiting: (() => void) | undefined;
    const proceed = () => {
      const action = waiting;
      rest.forget();
      action?.();
    };
    const rest: WheelRest = {
      turns(wheel, isTurning) {
        if (isTurning) turning.add(wheel);
        else turning.delete(wheel);
        if (turning.size === 0) proceed();
      },
      wait(action) {
        waiting = action;
        if (turning.size === 0) proceed();
        else limit.start(proceed, longestTurnMs);
      },
      forget() {
        waiting = undefined;
        limit.cancel();
      },
    };
    return rest;
  });
  return rest;
}
