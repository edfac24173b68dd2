/** @import { System } from '../../../devhost/parameters' */

/** The native views of React Native, and of the libraries that a phone app must include. */
const views = [
  /^RCT/,
  /^Android/,
  /^(ActivityIndicatorView|PullToRefreshView|UnimplementedNativeView)$/,
  /^RNC(SafeArea|WebView$)/,
  /^LottieAnimationView$/,
  /^RNSVG/,
  /^(Android)?BlurView$/,
];

/** Whether phones with that system have the view. `react-native-screens` doesn't support HarmonyOS. */
export const hasView = (/** @type {System} */ system, /** @type {string} */ name) =>
  views.some(known => known.test(name)) || (system !== 'harmony' && /^RNS[A-Z][a-z]/.test(name));
