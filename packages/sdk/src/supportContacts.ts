/**
 * Holds the customer service contacts by region, with a general address and separate ones for lawn
 * mowers. It is plain data: callers look up a region's code and choose the fallback themselves.
 */
interface Contact {
  email: string;
  /**
   * Missing where a region has e-mail only, such as "fr".
   */
  tel?: string;
}

export interface SupportContacts {
  /** The address for regions without one of their own. */
  general: string;
  /**
   * Any string is accepted as a key, but "it", for example, has no entry, so a lookup can give
   * undefined.
   */
  byRegion: Readonly<Record<string, Contact>>;
  /**
   * Here the compiler demands exactly these three regions.
   */
  lawnMower: Readonly<Record<'us' | 'eu' | 'au', string>>;
}

/** The maker's customer service. */
export const supportContacts: SupportContacts = {
  general: 'support@norvane.example',
  byRegion: {
    cn: { tel: '400-555-0100', email: 'support.cn@norvane.example' },
    us: { tel: '+1-800-555-0101', email: 'support.us@norvane.example' },
    eu: { email: 'support.eu@norvane.example' },
    ru: { email: 'support.ru@norvane.example' },
    au: { tel: '+61-2-5550-0102', email: 'support.au@norvane.example' },
    kr: { tel: '+82-2-555-0103', email: 'support.kr@norvane.example' },
    jp: { tel: '+81-3-5550-0104', email: 'support.jp@norvane.example' },
    de: { tel: '+49-30-555-0105', email: 'support.de@norvane.example' },
    at: { tel: '+43-1-555-0106', email: 'support.at@norvane.example' },
    fr: { email: 'support.fr@norvane.example' },
    pl: { email: 'support.pl@norvane.example' },
    es: { email: 'support.es@norvane.example' },
    fi: { email: 'support.fi@norvane.example' },
    se: { email: 'support.se@norvane.example' },
  },
  lawnMower: {
    us: 'mower.us@norvane.example',
    eu: 'mower.eu@norvane.example',
    au: 'mower.au@norvane.example',
  },
};
