/** A document's addresses by language, without those that are no web page: an answer must not open anything else. */
export const webAddresses = (langUrl: Record<string, string> = {}): Record<string, string> =>
  Object.fromEntries(Object.entries(langUrl).filter(([, address]) => /^https?:\/\//i.test(address)));
