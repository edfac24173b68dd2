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
export const countedDown = ({ seconds, end }: Count): Count => ({
  seconds: Math.min(seconds - 1, Math.ceil((end - Date.now()) / 1000)),
  end,
});
