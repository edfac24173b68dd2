import { patiently } from '../host/hostContract';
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
  /** What the server is being asked for. */
  private asked?: Promise<CountryListDocument>;

  constructor(
    private readonly remoteSource: RegionRemoteSource,
    private readonly localSource: RegionLocalSource,
    private readonly auth: QXAuthTurboModuleSpec | undefined,
  ) {}

  /** All countries that are known yet, for a page that draws before anybody has answered. */
  getCountriesAtHand(language: string): LocalizedCountry[] {
    return localizedCountries(this.listAtHand, language);
  }

  /** One of them. Without an abbreviation it is that where a phone starts which tells nothing. */
  getCountryAtHand(language: string, abbr = startRegion()): LocalizedCountry {
    return countryByAbbr(this.listAtHand, abbr, language);
  }

  private get listAtHand(): CountryListDocument {
    return this.localSource.getMemoCache() ?? InbuiltCountryList;
  }

  /** Brings the list at hand that was kept from the server. Answers whether there is one, and none was at hand yet. */
  async recallRegionList(): Promise<boolean> {
    return !this.localSource.getMemoCache() && Boolean(await this.localSource.getCachedList());
  }

  /**
   * The last sign-in's country. One in Taiwan doesn't carry over to a phone elsewhere, nor the other way round. A phone
   * that is slow to tell where it is counts as one that can't; `correct` hears the answer when it comes.
   */
  async getDefaultRegion(correct?: (abbr: string) => void): Promise<string> {
    const phone = Promise.resolve(patiently(this.auth)?.getDefaultRegion?.(fallbackRegion));
    const lastRegion = this.getLastLoginRegion();
    const startWith = async (told?: string) => {
      const here = told || startRegion();
      const last = await lastRegion;
      return last && isTaiWan(last) === isTaiWan(here) ? last : here;
    };
    try {
      return await startWith(await withinLimit(phone, quick));
    } catch {
      if (correct) attempt(tag, phone.then(startWith).then(correct));
      return startWith();
    }
  }

  getDataCenterUrl(abbr: string): Promise<string> {
    return this.localSource.getDataCenter(abbr);
  }

  async getDefaultDataCenterUrl(): Promise<string> {
    return this.getDataCenterUrl(await this.getDefaultRegion());
  }

  /** The list at hand, else the newest if that comes soon. One that is late serves from then on. */
  async getRegionList(): Promise<CountryListDocument> {
    const memo = this.localSource.getMemoCache();
    if (memo) return memo;
    const inTime = await withinLimit(this.getNewestRegionList(), quick).catch(() => undefined);
    return inTime ?? this.localSource.getMemoCache() ?? this.localSource.getInbuiltList();
  }

  /**
   * The newest of the server's list, the one kept from it and the one that the plug-in brings, which is at hand from then
   * on. For whoever has something to show meanwhile: it takes as long as the server does, and fails when that does.
   */
  async getNewestRegionList(): Promise<CountryListDocument> {
    this.asked ??= this.findNewestList().finally(() => {
      this.asked = undefined;
    });
    const list = await this.asked;
    this.localSource.saveMemoCache(list);
    return list;
  }

  private async findNewestList(): Promise<CountryListDocument> {
    const kept = await this.localSource.getCachedList();
    // A version whose list is damaged mustn't keep a sound one away.
    const cached = kept ? await this.localSource.getCachedVersion() : -1;
    const inbuilt = this.localSource.getInbuiltVersion();
    const address = await this.getDefaultDataCenterUrl();
    const version = await this.remoteSource.getCountryVersion(address);
    if (version <= cached || version <= inbuilt) {
      return kept && cached >= inbuilt ? kept : this.localSource.getInbuiltList();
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
