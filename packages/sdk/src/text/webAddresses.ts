/**
 * A document's web addresses by language. Others are left out: an answer must not make the app open anything but a web
 * page.
 */
export const webAddresses = (langUrl: Record<string, string> = {}): Record<string, string> =>
  Object.fromEntries(Object.entries(langUrl).filter(([, address]) => /^https?:\/\//i.test(address)));
