import { config } from '../config';
import { QXAppSysTurboModule } from '../host/QXAppSysTurboModule';
import type { Spec as StateSync } from '../host/QXPluginStateSyncTurboModule';
import { attempt } from '../log/attempt';
import { QXLog } from '../log/QXLog';
import type { IStorageStore } from '../storage/IStorageStore';
import { readRecord } from '../storage/readRecord';
import { readText } from '../storage/readText';
import type { CountryListDocument } from './countries/CountryListDocument';
import { countryListIn } from './countries/countryListIn';
import { DataCenterCountryMap } from './countries/DataCenterCountryMap';
import { InbuiltCountryList, InbuiltCountryListVersion } from './countries/InbuiltCountryList';

const tag = 'RegionLocalSource';
const lastLoginRegion = 'lastLoginRegion';
const productionKeys = { list: 'countryList', version: 'countryListVersion' };
const testKeys = { list: 'testCountryList', version: 'testcountryListVersion' };

/** The country lists on the phone, the country of the last sign-in, and the data centre of each country. */
export class RegionLocalSource {
  private memo?: CountryListDocument;

  constructor(
    private readonly stateSync: StateSync | undefined,
    private readonly storage: IStorageStore,
  ) {}

  async getInbuiltList(): Promise<CountryListDocument> {
    this.memo = InbuiltCountryList;
    return InbuiltCountryList;
  }

  async getInbuiltVersion(): Promise<number> {
    return InbuiltCountryListVersion.v;
  }

  /** A list without names counts as damaged, since only lists with names are stored. */
  async getCachedList(): Promise<CountryListDocument | undefined> {
    const { list } = await this.keys();
    const document = countryListIn(await readRecord(this.storage, list, true));
    if (!document?.i18n.length) return undefined;
    this.memo = document;
    return document;
  }

  async getCachedVersion(): Promise<number> {
    const { version } = await this.keys();
    const text = await readText(this.storage, version, true);
    return Number.parseInt(text ?? '', 10) || -1;
  }

  async saveRegionList(document: CountryListDocument, version: number): Promise<void> {
    const keys = await this.keys();
    await this.storage.setStringAsync(keys.list, JSON.stringify(document));
    await this.storage.setStringAsync(keys.version, String(version));
  }

  getMemoCache(): CountryListDocument | undefined {
    return this.memo;
  }

  saveMemoCache(document: CountryListDocument): void {
    this.memo = document;
  }

  /**
   * Undefined if it is no country: what the cloud tells at a sign-in is stored unseen, even a "null". Lists don't decide,
   * since the cloud may have a newer one.
   */
  async getLastLoginRegion(): Promise<string | undefined> {
    const last = await readText(this.storage, lastLoginRegion, true);
    return last && /^[A-Z]{2}$/.test(last) ? last : undefined;
  }

  saveLastLoginRegion(abbr: string): Promise<void> {
    return this.storage.setStringAsync(lastLoginRegion, abbr);
  }

  /** The address of the account API at the country's data centre. */
  async getDataCenter(abbr: string): Promise<string> {
    const wanted = abbr.toUpperCase();
    const region =
      this.memo?.countries.find(country => country.abbr.toUpperCase() === wanted)?.region ??
      Object.keys(DataCenterCountryMap).find(key => DataCenterCountryMap[key]?.includes(wanted));
    if (!region) QXLog.warn(tag, `no data centre is known for "${abbr}"`);
    return this.getAccountApiByDc(region ?? 'US');
  }

  async getAccountApiByDc(key: string): Promise<string> {
    if (await this.isTestEnvironment()) return config.accountApi.test;
    const { CN, US, EU, RU } = config.accountApi;
    const addresses: Record<string, string> = { CN, US, EU, RU };
    return addresses[key.toUpperCase()] ?? US;
  }

  private async keys() {
    return (await this.isTestEnvironment()) ? testKeys : productionKeys;
  }

  /** A released build may still have the flag of a test build that was installed before, so there it doesn't count. */
  private async isTestEnvironment(): Promise<boolean> {
    const flag = this.stateSync?.getUseTestEnvironment();
    const build = QXAppSysTurboModule && (await attempt(tag, QXAppSysTurboModule.getAppBuildConfig()));
    return Boolean(build?.testMode && (await flag));
  }
}
