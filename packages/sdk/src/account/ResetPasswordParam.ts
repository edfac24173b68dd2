import type { LocalizedCountry } from '../region/LocalizedCountry';

/** The verified code that allows setting a new password, and the account that it was sent to. */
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
