import type { QXAuthTurboModuleSpec } from '../host/QXAuthTurboModule';
import { QXLog } from '../log/QXLog';
import type { CountryListDocument } from './countries/CountryListDocument';
import { isTaiWan, isTaiWanCode } from './isChina';
import { countryNames, type LocalizedCountry, taiwan } from './LocalizedCountry';
import type { RegionLocalSource } from './RegionLocalSource';
import type { RegionRemoteSource } from './RegionRemoteSource';

const fallbackRegion = 'US';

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
    const host = (await this.auth?.getDefaultRegion?.(fallbackRegion)) || fallbackRegion;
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
      const newer = await this.newerList();
      if (newer) return newer;
    } catch (error) {
      QXLog.info('RegionRepository', 'the country list on hand must do', error);
    }
    const cached = await this.localSource.getCachedList();
    return cached?.i18n ? cached : this.localSource.getInbuiltList();
  }

  /** A list that is newer than the cached one, if there is any. */
  private async newerList(): Promise<CountryListDocument | undefined> {
    const cached = await this.localSource.getCachedVersion();
    const inbuilt = this.localSource.getInbuiltVersion();
    const address = await this.getDefaultDataCenterUrl();
    const { v } = await this.remoteSource.getCountryVersion(address);
    if (v <= cached || v <= inbuilt) return inbuilt > cached ? this.localSource.getInbuiltList() : undefined;

    const list = await this.remoteSource.getCountryList(address);
    if (list.i18n) {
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
    const document = await this.getRegionList();
    const names = countryNames(document, language);
    return document.countries.map(country => ({ ...country, ...names.get(country.abbr) }));
  }

  async getCountryByAbbrAndLanguage(abbr: string, language: string): Promise<LocalizedCountry> {
    const document = await this.getRegionList();
    if (isTaiWan(abbr)) return taiwan;
    const names = countryNames(document, language);
    return {
      ...countryWhere(document, country => country.abbr === abbr),
      ...(names.get(abbr) ?? names.get(fallbackRegion)),
    };
  }

  /** Countries that share a dial code answer with the first of them. */
  async getCountryByCodeAndLanguage(code: string, language: string): Promise<LocalizedCountry> {
    const document = await this.getRegionList();
    if (isTaiWanCode(code)) return taiwan;
    const country = countryWhere(document, candidate => candidate.code === code);
    return { ...country, ...countryNames(document, language).get(country.abbr) };
  }
}

function countryWhere({ countries }: CountryListDocument, matches: (country: LocalizedCountry) => boolean) {
  const country = countries.find(matches) ?? countries.find(({ abbr }) => abbr === fallbackRegion);
  if (!country) throw new Error(`The country list lacks ${fallbackRegion}`);
  return country;
}
