/** How long whoever waits for an answer may have to, in milliseconds. */
export interface Limit {
  within: number;
}

/** For what the phone knows by itself. */
export const quick: Limit = { within: 3_000 };
/** For an exchange with the cloud. */
export const online: Limit = { within: 30_000 };
/** For files on their way, and devices that begin with a firmware. */
export const lengthy: Limit = { within: 5 * 60_000 };
/** For what a person does meanwhile, in another app or on a page of the host. */
export const personal: Limit = { within: 10 * 60_000 };
