/** The seconds since 1970 of a `Date` header; 0 when there is none or it can't be read. */
export const parseGMTDateToTimestamp = (text = ''): number => Date.parse(text) / 1000 || 0;
