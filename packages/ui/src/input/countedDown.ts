/** A count of seconds, and when it ends. */
export interface Count {
  seconds: number;
  end: number;
}

/** The seconds until another code can be requested. */
export const waitSeconds = 60;

export const countFrom = (seconds: number): Count => ({ seconds, end: Date.now() + 1000 * seconds });

/**
 * The count after another second. Phones hold timers while another app is in front, such as the one with the mail that
 * brings the code: what has passed meanwhile counts too.
 */
export function countedDown({ seconds, end }: Count): Count {
  const left = (end - Date.now()) / 1000;
  // HarmonyOS then makes up for each held call, though this second has already been counted.
  const isCounted = Math.floor(left) === seconds;
  return { seconds: isCounted ? seconds : Math.min(seconds - 1, Math.ceil(left)), end };
}
