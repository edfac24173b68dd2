export const lineBreak = '\u200b';

/** An account that breaks where a reader expects it: behind the "@" and the dots of an address. */
export const breakableAccount = (account: string) => account.replace(/[@.](?=.)/g, `$&${lineBreak}`);
