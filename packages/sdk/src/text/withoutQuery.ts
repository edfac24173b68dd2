/** An address as the log may have it: what follows "?" can hold the seed of a sign key, or tell of the user. */
export const withoutQuery = (address: string): string => address.replace(/\?.*/s, '');
