import { useTimer } from '@norvane/sdk/src/common/useTimer';
import { createContext, useState } from 'react';

interface WheelRest {
  turns(wheel: string, isTurning: boolean): void;
  /**
   * Runs an action once no wheel is turning. If a wheel never reports that it has stopped, the action runs after a
   * while all the same.
   */
  wait(action: () => void): void;
  forget(): void;
}

/** Lets the wheels report whether they are turning. */
export const WheelRestContext = createContext<Pick<WheelRest, 'turns'>>({ turns: () => {} });

const longestTurnMs = 3000;

/** Keeps track of turning wheels, so that an action can wait until they have stopped. */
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
