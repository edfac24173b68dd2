import type { QXAuthTurboModuleSpec } from '../host/QXAuthTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { isHarmony } from '../platform/platform';
import type { CountryListDocument } from './countries/CountryListDocument';
import { InbuiltCountryList } from './countries/InbuiltCountryList';
import { isTaiWan } from './isChina';
import {
  countryByAbbr,
  countryByCode,
  fallbackRegion,
  type LocalizedCountry,
  localizedCountries,
} from './LocalizedCountry';
import type { RegionLocalSource } from './RegionLocalSource';
import type { RegionRemoteSource } from './RegionRemoteSource';

const tag = 'RegionRepository';

/**
 * Which countries there are, where a sign-in starts, and which data centre serves a country. Looking that up never
 * fails, and never takes long: what the plug-in brings stands in for what store, host or cloud can't tell.
 */
export class RegionRepository {
  constructor(
    private readonly remoteSource: RegionRemoteSource,
    private readonly localSource: RegionLocalSource,
    private readonly auth: QXAuthTurboModuleSpec | undefined,
  ) {}

  /**
   * The countries for a page that draws before anybody has answered: all that are known yet, and the one with the
   * abbreviation. Without one it is that where a phone starts which tells nothing.
   */
  getCountriesAtHand(
    language: string,
    abbr = startRegion(),
  ): { country: LocalizedCountry; countries: LocalizedCountry[] } {
    const document = this.localSource.getMemoCache() ?? InbuiltCountryList;
    return {
      country: countryByAbbr(document, abbr, language),
      countries: localizedCountries(document, language),
    };
  }

  /** The last sign-in's country. One in Taiwan doesn't carry over to a phone elsewhere, nor the other way round. */
  async getDefaultRegion(): Promise<string> {
    const [last, told] = await Promise.all([
      this.getLastLoginRegion(),
      this.auth?.getDefaultRegion?.(fallbackRegion),
    ]);
    const host = told || startRegion();
    return last && isTaiWan(last) === isTaiWan(host) ? last : host;
  }

  getDataCenterUrl(abbr: string): Promise<string> {
    return this.localSource.getDataCenter(abbr);
  }

  async getDefaultDataCenterUrl(): Promise<string> {
    return this.getDataCenterUrl(await this.getDefaultRegion());
  }

  /** The newest of the server's list, the one kept from it and the one that the plug-in brings. */
  async getRegionList(): Promise<CountryListDocument> {
    const memo = this.localSource.getMemoCache();
    if (memo) return memo;
    const newer = this.newerList();
    // One that comes too late for this caller serves from then on.
    attempt(
      tag,
      newer.then(list => list && this.localSource.saveMemoCache(list)),
    );
    const inTime = await withinLimit(newer, quick).catch(() => undefined);
    if (inTime) return inTime;
    const cached = await this.localSource.getCachedList();
    return cached?.i18n.length ? cached : this.localSource.getInbuiltList();
  }

  /** A list that is newer than the cached one, if there is any. */
  private async newerList(): Promise<CountryListDocument | undefined> {
    const cached = await this.localSource.getCachedVersion();
    const inbuilt = this.localSource.getInbuiltVersion();
    const address = await this.getDefaultDataCenterUrl();
    const version = await this.remoteSource.getCountryVersion(address);
    if (version <= cached || version <= inbuilt) {
      return inbuilt > cached ? this.localSource.getInbuiltList() : undefined;
    }
    const list = await this.remoteSource.getCountryList(address);
    if (list.i18n.length > 0) attempt(tag, this.localSource.saveRegionList(list, version));
    return list;
  }

  saveLastLoginRegion(abbr: string): Promise<void> {
    return this.localSource.saveLastLoginRegion(abbr);
  }

  getLastLoginRegion(): Promise<string | undefined> {
    return this.localSource.getLastLoginRegion();
  }

  async getCountryListByLanguage(language: string): Promise<LocalizedCountry[]> {
    return localizedCountries(await this.getRegionList(), language);
  }

  async getCountryByAbbrAndLanguage(abbr: string, language: string): Promise<LocalizedCountry> {
    return countryByAbbr(await this.getRegionList(), abbr, language);
  }

  /** Countries that share a dial code answer with the first of them. */
  async getCountryByCodeAndLanguage(code: string, language: string): Promise<LocalizedCountry> {
    return countryByCode(await this.getRegionList(), code, language);
  }
}

/** Hosts on HarmonyOS know no region: a sign-in there starts in China. */
const startRegion = () => (isHarmony() ? 'CN' : fallbackRegion);
