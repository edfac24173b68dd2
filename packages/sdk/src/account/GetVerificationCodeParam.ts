import type { LocalizedCountry } from '../region/LocalizedCountry';
import { BindThirdPlatformParam } from './BindThirdPlatformParam';
import { VerifyCodeRequestType } from './VerifyCodeRequestType';

/**
 * A request for a verification code, kept so that pages can repeat it and pass it on. `platform` is set when the code
 * links a third-party account.
 */
export class GetVerificationCodeParam extends BindThirdPlatformParam {
  isPhoneType = true;
  userName = '';
  password = '';
  region?: LocalizedCountry;
  codeType: VerifyCodeRequestType = VerifyCodeRequestType.LOGIN;

  setIsPhoneType(isPhoneType: boolean): void {
    this.isPhoneType = isPhoneType;
  }

  setUserName(userName: string): void {
    this.userName = userName;
  }

  setPassword(password: string): void {
    this.password = password;
  }

  setRegion(region?: LocalizedCountry): void {
    this.region = region;
  }

  setCodeType(codeType: VerifyCodeRequestType): void {
    this.codeType = codeType;
  }
}
