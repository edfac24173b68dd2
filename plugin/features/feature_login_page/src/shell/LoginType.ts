/** The kind of account that the user enters. */
export enum LoginType {
  PHONE = 0,
  EMAIL = 1,
}

/** How the user proves to own the account. */
export enum VerifyType {
  VERIFY_CODE = 0,
  PASSWORD = 1,
}
