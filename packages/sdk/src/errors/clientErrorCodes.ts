/** Codes of a `CustomError`. */
export enum CustomErrorCode {
  /** The slider captcha failed. */
  AFS_ERROR = 100,
  /** Google's web captcha failed. */
  GFS_ERROR = 101,
  /** Agreements were asked for while no country is chosen. */
  AGREEMENT_NO_COUNTRY = 102,
  /** A code for binding a third-party account was asked for without naming the platform. */
  CONNECT_VERIFICATION_CODE_NO_PLATFORM = 103,
  /** The host offers no sign-in services. */
  APP_QXAuthTurboModule_NO_EXIST = 104,
}

/** The code of every `NetworkError`. */
export enum NetworkErrorCode {
  Network_ERROR = 400,
}
