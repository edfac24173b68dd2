/** The mark keeps a dot at the end of its line in languages that are written from right to left. */
export const lineBreak = '\u200e\u200b';

/** An account that breaks where a reader expects it: behind the "@" and the dots of an address. */
export const breakableAccount = (account: string) => account.replace(/[@.](?=.)/g, `$&${lineBreak}`);

/** Of a letter, in proportion to its height. */
const letterWidth = 0.7;

/** The width that an account takes on one line, with room to spare. */
export const accountWidth = (account: string, fontSize: number) => account.length * letterWidth * fontSize;
