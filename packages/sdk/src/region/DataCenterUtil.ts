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
  /** A `DataCenterType`, in letters of any size. */
  dc: string;
}

/** Which data centre keeps a country's accounts. China's does where nothing is known. */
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

  /** Nothing for a data centre that isn't one of the four. */
  getAccountApiByDc(dc: string): string | undefined {
    return Object.hasOwn(DataCenterType, dc) ? config.accountApi[dc as DataCenterType] : undefined;
  }
}
