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
