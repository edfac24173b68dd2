/** What kind of account is typed. */
export enum LoginType {
  PHONE = 0,
  EMAIL = 1,
}

/** How the user proves that it is theirs. */
export enum VerifyType {
  VERIFY_CODE = 0,
  PASSWORD = 1,
}
