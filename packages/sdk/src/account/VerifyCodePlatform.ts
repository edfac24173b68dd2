/** The third-party platform that a code request or a binding belongs to, as the cloud names it. */
export enum VerifyCodePlatform {
  No = '',
  APPLE = 'APPLE',
  WECHAT = 'WECHAT',
  CTID = 'CTID',
  FACEBOOK = 'FACEBOOK',
  GOOGLE = 'GOOGLE',
  HUAWEI = 'HARMONY',
}
