import { config } from '../config';

export enum DataCenterType {
  CN = 'CN',
  US = 'US',
  EU = 'EU',
  RU = 'RU',
}

export interface DataCenterCountryInfo {
  abbr: string;
  /** The dial code. */
  code: string;
  chinese: string;
  english: string;
  spell: string;
  /** A `DataCenterType`, in upper or lower case. */
  dc: string;
}

/**
 * Which data centre serves a country, for callers outside. For unknown countries, it is the Chinese one. The plug-ins use
 * `RegionRepository`.
 */
export class DataCenterUtil {
  private countryMap = new Map<string, DataCenterCountryInfo>();

  initCountryList(list: DataCenterCountryInfo[]): void {
    this.countryMap = new Map(
      list.map(country => [country.abbr, { ...country, dc: country.dc.toUpperCase() }]),
    );
  }

  getDataCenterTypeByCountryCode(abbr: string): string {
    return this.countryMap.get(abbr)?.dc || DataCenterType.CN;
  }

  /** Undefined for an unknown data centre. */
  getAccountApiByDc(dc: string): string | undefined {
    return Object.hasOwn(DataCenterType, dc) ? config.accountApi[dc as DataCenterType] : undefined;
  }
}
