import type { LocalizedCountry } from '../region/LocalizedCountry';

/** A verified code for a forgotten password, and whose it is. */
export class ResetPasswordParam {
  isPhoneType = true;
  userName = '';
  code = '';
  region?: LocalizedCountry;

  setIsPhoneType(isPhoneType: boolean): void {
    this.isPhoneType = isPhoneType;
  }

  setUserName(userName: string): void {
    this.userName = userName;
  }

  setCode(code: string): void {
    this.code = code;
  }

  setRegion(region?: LocalizedCountry): void {
    this.region = region;
  }
}
