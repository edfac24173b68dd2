/** How a user proves to be the account's owner before a change of its security. */
export enum UserAuthType {
  PASSWORD = 'PASSWORD',
  MOBILE = 'MOBILE',
  EMAIL = 'EMAIL',
}
