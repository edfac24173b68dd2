import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { localizationStrings } from '../strings/localizationStrings';
import { syncUserInfo } from './syncUserInfo';
import { useInfoStore } from './useInfoStore';

/** `country` has two letters, `countryCode` is the dial code without plus. Each is empty where it isn't known. */
export interface UserRegion {
  country: string;
  countryCode: string;
}

const regionOf = (record: { country?: unknown; countrycode?: unknown } | null | undefined): UserRegion => ({
  country: String(record?.country ?? ''),
  countryCode: String(record?.countrycode ?? ''),
});

async function regionOfSignIn(): Promise<UserRegion> {
  const session = withinLimit(getFeatureCacheService().loadLoginResponse(), quick);
  const region = regionOf(await attempt('regionOfSignIn', session));
  // The session also holds the user's token.
  QXLog.debug('FeatureCacheService->loadLoginResponse', region);
  return region;
}

async function regionOfProfile(): Promise<UserRegion> {
  if (!useInfoStore.getState().qxuid) await attempt('regionOfProfile', withinLimit(syncUserInfo(), quick));
  return regionOf(useInfoStore.getState());
}

/**
 * The region in which the user signed in, else that of their profile, else the first country with their dial code, else
 * the phone's. The phone app has the first of these at hand, so every page can ask anew.
 */
export const regionOnceKnown = () => firstKnown(regionOfSignIn, regionOfProfile);

/** The same with the profile first: its region changes when the user links a phone number of another country. */
export const profileRegionOnceKnown = () => firstKnown(regionOfProfile, regionOfSignIn);

async function firstKnown(
  find: () => Promise<UserRegion>,
  findOther: () => Promise<UserRegion>,
): Promise<UserRegion> {
  const first = await find();
  if (first.country) return first;
  const other = await findOther();
  const countryCode = first.countryCode || other.countryCode;
  if (other.country) return { country: other.country, countryCode };
  const regions = getRegionRepository();
  const { language } = localizationStrings;
  const { abbr, code } = countryCode
    ? await regions.getCountryByCodeAndLanguage(countryCode, language)
    : await regions.getCountryByAbbrAndLanguage(await regions.getDefaultRegion(), language);
  return { country: abbr, countryCode: countryCode || code };
}

/** Sign-ins and profiles write the country differently: "CN" or "cn". */
export const isInChina = ({ country, countryCode }: UserRegion): boolean =>
  countryCode === '86' || country.toUpperCase() === 'CN';
