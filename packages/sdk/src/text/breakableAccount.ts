/**
 * A place where a line may end. The direction mark in it keeps the dot before it at the end of the line in
 * right-to-left languages.
 */
export const lineBreak = '\u200e\u200b';

/** Lets the lines of an e-mail address end after the "@" and the dots. */
export const breakableAccount = (account: string) => account.replace(/[@.](?=.)/g, `$&${lineBreak}`);
