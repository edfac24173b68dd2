/** Codes of Apple's sign-in framework. */
export enum AppleAuthErrorCode {
  ASAuthorizationErrorUnknown = 1000,
  ASAuthorizationErrorCanceled = 1001,
  ASAuthorizationErrorInvalidResponse = 1002,
  ASAuthorizationErrorNotHandled = 1003,
  ASAuthorizationErrorFailed = 1004,
  ASAuthorizationErrorNotInteractive = 1005,
  ASAuthorizationErrorMatchedExcludedCredential = 1006,
  ASAuthorizationErrorCredentialImport = 1007,
  ASAuthorizationErrorCredentialExport = 1008,
}

/** The host's own codes for a failed third-party sign-in. It may also pass on a code of the platform. */
enum HostAuthErrorCode {
  ErrorAuthFail = -4,
  ErrorUnsupport = -3,
  ErrorParamsError = -2,
  ErrorCallFail = -1,
  ErrorUnknown = 1,
  /** Only reported for Huawei. */
  ErrorNetwork = 2,
}

export {
  HostAuthErrorCode as CTIDAuthErrorCode,
  HostAuthErrorCode as FacebookAuthErrorCode,
  HostAuthErrorCode as GoogleAuthErrorCode,
  HostAuthErrorCode as HuaweiAuthErrorCode,
  HostAuthErrorCode as WechatAuthErrorCode,
};
