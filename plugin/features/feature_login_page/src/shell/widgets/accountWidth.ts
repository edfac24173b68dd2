/** Of a letter, in proportion to its height. */
const letterWidth = 0.7;

/** The width that an account takes on one line, with room to spare. */
export const accountWidth = (account: string, fontSize: number) => account.length * letterWidth * fontSize;
