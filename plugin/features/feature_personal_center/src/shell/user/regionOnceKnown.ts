import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { localizationStrings } from '../strings/localizationStrings';
import { syncUserInfo } from './syncUserInfo';
import { useInfoStore } from './useInfoStore';

/** Two letters, and the dial code without plus. One of them can be empty. */
export interface UserRegion {
  country: string;
  countryCode: string;
}

const regionOf = (record: { country?: unknown; countrycode?: unknown } | null | undefined): UserRegion => ({
  country: String(record?.country ?? ''),
  countryCode: String(record?.countrycode ?? ''),
});

const isKnown = ({ country, countryCode }: UserRegion) => Boolean(country || countryCode);

async function regionOfSignIn(): Promise<UserRegion> {
  const session = withinLimit(getFeatureCacheService().loadLoginResponse(), quick);
  return regionOf(await attempt('regionOfSignIn', session));
}

async function regionOfProfile(): Promise<UserRegion> {
  if (!useInfoStore.getState().qxuid) await attempt('regionOfProfile', withinLimit(syncUserInfo(), quick));
  return regionOf(useInfoStore.getState());
}

/**
 * Where the user signed in, else where their profile says they live, else where the phone is. The phone app keeps the
 * first at hand, so every page can ask anew.
 */
export const regionOnceKnown = () => firstKnown(regionOfSignIn, regionOfProfile);

/** The same, by the profile first: that follows the user to another country with the phone number that they link. */
export const homeOnceKnown = () => firstKnown(regionOfProfile, regionOfSignIn);

async function firstKnown(...sources: (() => Promise<UserRegion>)[]): Promise<UserRegion> {
  for (const find of sources) {
    const region = await find();
    if (isKnown(region)) return region;
  }
  const regions = getRegionRepository();
  const { abbr, code } = await regions.getCountryByAbbrAndLanguage(
    await regions.getDefaultRegion(),
    localizationStrings.language,
  );
  return { country: abbr, countryCode: code };
}

/** Written either way: sign-ins and profiles differ in it. */
export const isInChina = ({ country, countryCode }: UserRegion): boolean =>
  countryCode === '86' || country.toUpperCase() === 'CN';
