import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { localizationStrings } from '../strings/localizationStrings';
import { syncUserInfo } from './syncUserInfo';
import { useInfoStore } from './useInfoStore';

/** Two letters, and the dial code without plus, which a sign-in can leave out. */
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
  return regionOf(await attempt('regionOfSignIn', session));
}

async function regionOfProfile(): Promise<UserRegion> {
  if (!useInfoStore.getState().qxuid) await attempt('regionOfProfile', withinLimit(syncUserInfo(), quick));
  return regionOf(useInfoStore.getState());
}

/**
 * Where the user signed in, else where their profile says they live, else the first country with their dial code, else
 * where the phone is. The phone app keeps the first at hand, so every page can ask anew.
 */
export const regionOnceKnown = () => firstKnown(regionOfSignIn, regionOfProfile);

/** The same, by the profile first: that follows the user to another country with the phone number that they link. */
export const homeOnceKnown = () => firstKnown(regionOfProfile, regionOfSignIn);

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

/** Written either way: sign-ins and profiles differ in it. */
export const isInChina = ({ country, countryCode }: UserRegion): boolean =>
  countryCode === '86' || country.toUpperCase() === 'CN';
