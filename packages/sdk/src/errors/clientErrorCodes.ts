/** Codes of a `CustomError`. */
export enum CustomErrorCode {
  /** The slider captcha failed. */
  AFS_ERROR = 100,
  /** Google's web captcha failed. */
  GFS_ERROR = 101,
  /** The agreements were requested before a country was chosen. */
  AGREEMENT_NO_COUNTRY = 102,
  /** A code for linking a third-party account was requested without naming the platform. */
  CONNECT_VERIFICATION_CODE_NO_PLATFORM = 103,
  /** The host offers no sign-in services. */
  APP_QXAuthTurboModule_NO_EXIST = 104,
}

/** The code of every `NetworkError`. */
export enum NetworkErrorCode {
  Network_ERROR = 400,
}
