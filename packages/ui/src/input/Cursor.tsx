import { useInterval } from '@norvane/sdk/src/common/useInterval';
import { useCallback, useState } from 'react';

export const DEFAULT_CURSOR_SYMBOL = '|';
export const DEFAULT_BLINKING_SPEED = 500;

interface CursorProps {
  cursorSymbol?: string;
  /** The time between appearing and disappearing, in milliseconds. */
  delay?: number;
}

/** A blinking cursor, for fields that hide the platform's own. */
export function Cursor({
  cursorSymbol = DEFAULT_CURSOR_SYMBOL,
  delay = DEFAULT_BLINKING_SPEED,
}: CursorProps) {
  const [isShown, setIsShown] = useState(true);
  useInterval(
    useCallback(() => setIsShown(shown => !shown), []),
    delay,
  );
  return isShown ? cursorSymbol : null;
}
