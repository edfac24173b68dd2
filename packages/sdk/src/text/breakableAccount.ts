/** The mark keeps a dot at the end of its line in languages that are written from right to left. */
export const lineBreak = '\u200e\u200b';

/** An account that breaks where a reader expects it: behind the "@" and the dots of an address. */
export const breakableAccount = (account: string) => account.replace(/[@.](?=.)/g, `$&${lineBreak}`);
