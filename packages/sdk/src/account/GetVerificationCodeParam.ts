import type { LocalizedCountry } from '../region/LocalizedCountry';
import { VerifyCodePlatform, VerifyCodeRequestType } from './enums';

/** One request for a verification code, kept so that pages can repeat it and hand it on. */
export class GetVerificationCodeParam {
  isPhoneType = true;
  userName = '';
  password = '';
  region?: LocalizedCountry;
  codeType: VerifyCodeRequestType = VerifyCodeRequestType.LOGIN;
  platform: VerifyCodePlatform = VerifyCodePlatform.No;
  platformInfo = '';
  authCode = '';
  bizSeq = '';
  nickname = '';
  avatar = '';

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

  setPlatform(platform: VerifyCodePlatform): void {
    this.platform = platform;
  }

  setPlatformInfo(platformInfo: string): void {
    this.platformInfo = platformInfo;
  }

  setAuthCode(authCode: string): void {
    this.authCode = authCode;
  }

  setBizSeq(bizSeq: string): void {
    this.bizSeq = bizSeq;
  }

  setNickname(nickname: string): void {
    this.nickname = nickname;
  }

  setAvatar(avatar: string): void {
    this.avatar = avatar;
  }
}
