import { VerifyCodePlatform } from './VerifyCodePlatform';

/** A third-party sign-in whose account still needs a phone number or an e-mail address. */
export class BindThirdPlatformParam {
  platform: VerifyCodePlatform = VerifyCodePlatform.No;
  platformInfo = '';
  authCode = '';
  bizSeq = '';
  avatar = '';
  nickname = '';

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

  setAvatar(avatar: string): void {
    this.avatar = avatar;
  }

  setNickname(nickname: string): void {
    this.nickname = nickname;
  }
}
