/** The third-party platforms, as the host names them. */
export enum Platform {
  Wechat = 'Wechat',
  CTID = 'CTID',
  Facebook = 'Facebook',
  Google = 'Google',
  Apple = 'Apple',
  Huawei = 'Huawei',
}
