/** The width of a letter in proportion to the font size. */
const letterWidth = 0.7;

/** Estimates the width of an account on one line, with some room to spare. */
export const accountWidth = (account: string, fontSize: number) => account.length * letterWidth * fontSize;
