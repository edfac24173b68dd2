/** Turns a `Date` header into seconds since 1970; 0 when it is missing or can't be read. */
export const parseGMTDateToTimestamp = (text = ''): number => Date.parse(text) / 1000 || 0;
