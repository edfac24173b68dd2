import { patiently } from '../host/hostContract';
import type { QXAuthTurboModuleSpec } from '../host/QXAuthTurboModule';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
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
 * The list of countries, the country in which a sign-in starts, and each country's data centre. Looking these up never
 * fails and never takes long: when store, host or cloud don't answer, the list built into the plug-in is used.
 */
export class RegionRepository {
  /** The request for the newest list, while it runs. */
  private asked?: Promise<CountryListDocument | undefined>;

  constructor(
    private readonly remoteSource: RegionRemoteSource,
    private readonly localSource: RegionLocalSource,
    private readonly auth: QXAuthTurboModuleSpec | undefined,
  ) {}

  /** The countries that are known already, for a page that can't wait for an answer. */
  getCountriesAtHand(language: string): LocalizedCountry[] {
    return localizedCountries(this.listAtHand, language);
  }

  /** One of these countries. Without `abbr`, it is the country for phones that don't tell where they are. */
  getCountryAtHand(language: string, abbr = startRegion()): LocalizedCountry {
    return countryByAbbr(this.listAtHand, abbr, language);
  }

  private get listAtHand(): CountryListDocument {
    return this.localSource.getMemoCache() ?? InbuiltCountryList;
  }

  /**
   * Reads the list that was stored from the server earlier, unless a list was loaded before. Returns whether this has
   * changed the countries at hand.
   */
  async recallRegionList(): Promise<boolean> {
    return !this.localSource.getMemoCache() && Boolean(await this.localSource.getCachedList());
  }

  /**
   * The country in which a sign-in starts: that of the last sign-in. But after a sign-in in Taiwan, a phone elsewhere
   * starts with its own country, and the other way round. If the phone doesn't tell its country in time, a default is
   * used, and `correct` is called when it does.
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

  /** The list that was loaded before, or else the newest. If that comes too late for this call, later calls use it. */
  async getRegionList(): Promise<CountryListDocument> {
    const memo = this.localSource.getMemoCache();
    if (memo) return memo;
    const inTime = await withinLimit(this.getNewestRegionList(), quick).catch(noList);
    return inTime ?? this.localSource.getMemoCache() ?? this.localSource.getInbuiltList();
  }

  /**
   * The newest of three lists: the server's, the one stored from it earlier, and the one built into the plug-in. This
   * takes as long as the server does, so it is for callers that have something to show meanwhile. Undefined without the
   * server.
   */
  async getNewestRegionList(): Promise<CountryListDocument | undefined> {
    this.asked ??= this.findNewestList()
      .catch(noList)
      .finally(() => {
        this.asked = undefined;
      });
    const list = await this.asked;
    if (list) this.localSource.saveMemoCache(list);
    return list;
  }

  private async findNewestList(): Promise<CountryListDocument> {
    const kept = await this.localSource.getCachedList();
    // If the stored list is damaged, its version must not count, or it would never be replaced.
    const cached = kept ? await this.localSource.getCachedVersion() : -1;
    const inbuilt = await this.localSource.getInbuiltVersion();
    const address = await this.getDefaultDataCenterUrl();
    const { v: version } = await this.remoteSource.getCountryVersion(address);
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

  /** When several countries share a dial code, this is the first of them. */
  async getCountryByCodeAndLanguage(code: string, language: string): Promise<LocalizedCountry> {
    return countryByCode(await this.getRegionList(), code, language);
  }
}

/** Only worth a note, because there always is another list. */
function noList(error: unknown): undefined {
  QXLog.info(tag, error);
}

/** HarmonyOS hosts can't tell the country. Sign-ins start in China there. */
const startRegion = () => (isHarmony() ? 'CN' : fallbackRegion);
