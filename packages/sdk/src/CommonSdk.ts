/** The common base of all screens for callers outside. Code in this repository imports the single files. */
export { adjustDefaultFont } from './common/adjustDefaultFont';
export { CommonSDKInit } from './common/CommonSDKInit';
export { useDarkModeStore } from './common/DarkModeStore';
export { Styles } from './common/Styles';
export { Text } from './common/Text';
export * from './common/touchables';
export { useAdjustDefaultFont } from './common/useAdjustDefaultFont';
export { useCommonStyles } from './common/useCommonStyles';
export { useInterval } from './common/useInterval';
export { useNetworkState } from './common/useNetworkState';
export { useRTLCommonStyles } from './common/useRTLCommonStyles';
export { useTheme } from './common/useTheme';
export { useTimeout } from './common/useTimeout';
export { useUpdateEffect } from './common/useUpdateEffect';
export { AppSysTurboModule } from './host/AppSysTurboModule';
export {
  PluginAppFeatureKey,
  PluginCategoryKey,
  PluginType,
  QXAmbitAppSysTurboModule,
} from './host/QXAmbitAppSysTurboModule';
export { QXAmbitUserTurboModule } from './host/QXAmbitUserTurboModule';
export { QXProfileTurboModule } from './host/QXProfileTurboModule';
export type { IStorageStore } from './storage/IStorageStore';
export { QXStorage } from './storage/QXStorage';
export { commonLocalizationStrings } from './strings/commonLocalizationStrings';
export { isRTLLanguage } from './strings/isRTLLanguage';
export { useLanguage } from './strings/useLanguage';
export { useLanguageStore } from './strings/useLanguageStore';
export { countryCodeAddPlus, maskPhoneAddRTLFlag, phoneCountryCodeAddPlus } from './text/dialCodes';
export { formatString } from './text/formatString';
export { maskString } from './text/maskString';
