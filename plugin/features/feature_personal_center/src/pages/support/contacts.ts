import { config } from '@norvane/sdk/src/config';
import type { UserRegion } from '../../shell/user/regionOnceKnown';

/** These dial codes decide, whatever the country of the profile says. It can also be missing. */
const regionsByDialCode: Readonly<Record<string, string>> = {
  33: 'fr',
  34: 'es',
  43: 'at',
  46: 'se',
  48: 'pl',
  49: 'de',
  61: 'au',
  81: 'jp',
  82: 'kr',
  358: 'fi',
};

/** Hotline and address of general support. Not every region has a hotline. */
export function generalContact({ country, countryCode }: UserRegion): { tel: string; email: string } {
  const region = regionsByDialCode[countryCode] ?? country.toLowerCase();
  const { general, byRegion } = config.support;
  return { tel: '', email: general, ...(Object.hasOwn(byRegion, region) && byRegion[region]) };
}

const europe = new Set(
  `30 31 32 33 34 36 39 40 41 43 44 45 46 47 48 49 90 351 352 353 354 355 358 359 370 371 372 381 382 383 385 386 387
  389 420 421`.split(/\s+/),
);

/** The address for lawn mowers, which few regions have. */
export function lawnMowerEmail({ countryCode }: UserRegion): string {
  const { us, eu, au } = config.support.lawnMower;
  if (countryCode === '1') return us;
  if (countryCode === '61' || countryCode === '64') return au;
  return europe.has(countryCode) ? eu : '';
}
