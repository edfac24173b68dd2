/** From the first to the last day whose logs are wanted. */
export interface Days {
  start: Date;
  end: Date;
}

/** The other day follows, so that the first is never after the last. */
export const withStart = ({ end }: Days, start: Date): Days => ({ start, end: end < start ? start : end });
export const withEnd = ({ start }: Days, end: Date): Days => ({ start: start > end ? end : start, end });

/** From the first moment of the first day to the last of the last, in seconds since 1970. */
export function secondsOf({ start, end }: Days): { start: number; end: number } {
  return {
    start: new Date(start).setHours(0, 0, 0, 0) / 1000,
    end: new Date(end).setHours(23, 59, 59, 999) / 1000,
  };
}
