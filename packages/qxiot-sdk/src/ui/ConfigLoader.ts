/** What the library reads of the host's own SDK. */
export interface NativeSdk {
  systemInfo?: { mobileModel?: string };
  isIphoneXSeries?: () => boolean;
  isBangsScreen?: boolean;
  iphoneSafeareaInsets?: unknown;
}

type Logger<Arguments extends unknown[]> = (...args: Arguments) => void;
type FourArguments = [first?: unknown, second?: unknown, third?: unknown, fourth?: unknown];

/** What a device plug-in tells the library about its host. Each read asks anew: an answer may change at any time. */
class Configuration {
  private nativeSdk?: NativeSdk;
  private autoTestAuthorityChecker?: () => unknown;
  private langChecker?: () => string | undefined;
  private firmwareEventLogger?: Logger<[eventName: string]>;
  private statusEventLogger?: Logger<[first?: unknown, second?: unknown, third?: unknown]>;
  private commonEventLogger?: Logger<FourArguments>;
  private viewRecordEventLogger?: Logger<FourArguments>;

  setNativeSdk(sdk?: NativeSdk) {
    this.nativeSdk = sdk;
  }

  setAutoTestAuthorityChecker(checker?: () => unknown) {
    this.autoTestAuthorityChecker = checker;
  }

  setLangChecker(checker?: () => string | undefined) {
    this.langChecker = checker;
  }

  setFirmwareEventLogger(logger?: Logger<[eventName: string]>) {
    this.firmwareEventLogger = logger;
  }

  setStatusEventLogger(logger?: Logger<[first?: unknown, second?: unknown, third?: unknown]>) {
    this.statusEventLogger = logger;
  }

  setCommonEventLogger(logger?: Logger<FourArguments>) {
    this.commonEventLogger = logger;
  }

  setViewRecordEventLogger(logger?: Logger<FourArguments>) {
    this.viewRecordEventLogger = logger;
  }

  logFirmwareEvent(eventName: string) {
    this.firmwareEventLogger?.(eventName);
  }

  logStatusEvent(first?: unknown, second?: unknown, third?: unknown) {
    this.statusEventLogger?.(first, second, third);
  }

  /** Controls pass their function id. Buttons add their parameters. */
  logCommonEvent(funcId: string, params?: object, third?: unknown, fourth?: unknown) {
    this.commonEventLogger?.(funcId, params, third, fourth);
  }

  logViewRecordEvent(...args: FourArguments) {
    this.viewRecordEventLogger?.(...args);
  }

  /** Whether automated tests may drive the app. */
  get isAutoTestSupported(): boolean {
    return Boolean(this.autoTestAuthorityChecker?.());
  }

  get currentLang(): string {
    return this.langChecker?.() || 'zh-Hans';
  }

  get isRTL(): boolean {
    return ['ar', 'he'].includes(this.currentLang);
  }

  get mobileModel(): string | undefined {
    return this.nativeSdk?.systemInfo?.mobileModel;
  }

  get isIPhoneX(): boolean | undefined {
    return this.nativeSdk?.isIphoneXSeries?.() || this.nativeSdk?.isBangsScreen;
  }

  get iphoneSafeareaInsets(): unknown {
    return this.nativeSdk?.iphoneSafeareaInsets;
  }

  /** The label as a property of a control. Automated tests find a control by its id. */
  getAccessibilityLabel(id: string, label?: string): { accessibilityLabel?: string } {
    const accessibilityLabel = this.isAutoTestSupported ? id : label;
    return accessibilityLabel ? { accessibilityLabel } : {};
  }
}

export const ConfigLoader = new Configuration();
