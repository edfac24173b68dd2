/** The longest time to wait for an answer, in milliseconds. */
export interface Limit {
  within: number;
}

/** For answers that the phone has at hand. */
export const quick: Limit = { within: 3_000 };
/** For answers that the phone has at hand too, but without which the user's task fails. Slow phones need the time. */
export const needed: Limit = { within: 30_000 };
/** For an exchange with the cloud. */
export const online: Limit = { within: 30_000 };
/** For file transfers, and for devices that start to update their firmware. */
export const lengthy: Limit = { within: 5 * 60_000 };
/** For steps that the user takes meanwhile, in another app or on a page of the host. */
export const personal: Limit = { within: 10 * 60_000 };
