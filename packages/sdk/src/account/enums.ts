/** What a verification code is for. */
export enum VerifyCodeRequestType {
  FORGET_PASSWORD = 'forget',
  REGISTER = 'register',
  LOGIN = 'login',
  AUTH = 'auth',
  BIND = 'bind',
  CONNECT = 'connect',
  ID_AUTH = 'idAuth',
}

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

/** How a user proves to be the account's owner before a change of its security. */
export enum UserAuthType {
  PASSWORD = 'PASSWORD',
  MOBILE = 'MOBILE',
  EMAIL = 'EMAIL',
}

/** The field of the mall profile that an update changes. */
export enum MallUserProfileUpdateRequestKey {
  GENDER = 'GENDER',
  PET_TYPE = 'PET_TYPE',
  HOUSE_AREA = 'HOUSE_AREA',
  FLOOR_TYPE = 'FLOOR_TYPE',
  BIRTHDAY = 'BIRTHDAY',
  REGION = 'REGION',
}

export const CAPTCHA_TYPE_RECAPTCHA = 'RECAPTCHA';
