import type { QXAuthTurboModuleSpec } from '../host/QXAuthTurboModule';
import { QXLog } from '../log/QXLog';
import type { CountryListDocument } from './countries/CountryListDocument';
import { isTaiWan, isTaiWanCode } from './isChina';
import {
  countryNames,
  countryWhere,
  fallbackRegion,
  type LocalizedCountry,
  localizedCountries,
  localizedCountry,
  taiwan,
} from './LocalizedCountry';
import type { RegionLocalSource } from './RegionLocalSource';
import type { RegionRemoteSource } from './RegionRemoteSource';

/** Which countries there are, where a sign-in starts, and which data centre serves a country. */
export class RegionRepository {
  constructor(
    private readonly remoteSource: RegionRemoteSource,
    private readonly localSource: RegionLocalSource,
    private readonly auth: QXAuthTurboModuleSpec | undefined,
  ) {}

  /** The last sign-in's country. One in Taiwan doesn't carry over to a phone elsewhere, nor the other way round. */
  async getDefaultRegion(): Promise<string> {
    const last = await this.localSource.getLastLoginRegion();
    const host = (await this.auth?.getDefaultRegion(fallbackRegion)) || fallbackRegion;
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
    try {
      return (await this.getNewerRegionList()) ?? (await this.getRegionListAtHand());
    } catch (error) {
      QXLog.info('RegionRepository', 'the country list on hand must do', error);
    }
    const cached = await this.localSource.getCachedList();
    return cached?.i18n ? cached : this.localSource.getInbuiltList();
  }

  /** The newest list on this phone, for a page that can't wait for the server. */
  async getRegionListAtHand(): Promise<CountryListDocument> {
    const memo = this.localSource.getMemoCache();
    if (memo) return memo;
    const isInbuiltNewer = this.localSource.getInbuiltVersion() > (await this.localSource.getCachedVersion());
    const cached = isInbuiltNewer ? undefined : await this.localSource.getCachedList();
    return cached?.i18n ? cached : this.localSource.getInbuiltList();
  }

  /** The server's list, if it is newer than those on this phone. */
  async getNewerRegionList(): Promise<CountryListDocument | undefined> {
    const cached = await this.localSource.getCachedVersion();
    const address = await this.getDefaultDataCenterUrl();
    const { v } = await this.remoteSource.getCountryVersion(address);
    if (v <= cached || v <= this.localSource.getInbuiltVersion()) return undefined;

    const list = await this.remoteSource.getCountryList(address);
    if (list.i18n) {
      this.localSource.saveMemoCache(list);
      this.localSource
        .saveRegionList(list, v)
        .catch(error => QXLog.warn('RegionRepository', 'the country list could not be kept', error));
    }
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
    return localizedCountry(await this.getRegionList(), abbr, language);
  }

  /** Countries that share a dial code answer with the first of them. */
  async getCountryByCodeAndLanguage(code: string, language: string): Promise<LocalizedCountry> {
    const document = await this.getRegionList();
    if (isTaiWanCode(code)) return taiwan;
    const country = countryWhere(document, candidate => candidate.code === code);
    return { ...country, ...countryNames(document, language).get(country.abbr) };
  }
}
