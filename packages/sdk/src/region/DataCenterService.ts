import { config } from '../config';
import type { Country } from './countries/CountryListDocument';
import type { DataCenterCountryInfo, DataCenterUtil } from './DataCenterUtil';

/** The address of the account API for the chosen country, for callers outside. The plug-ins use `RegionRepository`. */
export class DataCenterService {
  private accountEndPoint = config.accountApi.CN;

  constructor(private readonly dataCenterUtil: DataCenterUtil) {}

  getAccountEndPoint(): string {
    return this.accountEndPoint;
  }

  initDefaultCountry(list: DataCenterCountryInfo[]): void {
    this.dataCenterUtil.initCountryList(list);
  }

  /** Keeps the present address when the country's data centre is unknown. */
  updateEndPointByRegion({ abbr }: Country): void {
    const dc = this.dataCenterUtil.getDataCenterTypeByCountryCode(abbr);
    this.accountEndPoint = this.dataCenterUtil.getAccountApiByDc(dc) ?? this.accountEndPoint;
  }
}
