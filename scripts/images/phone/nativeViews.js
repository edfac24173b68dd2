/** @import { System } from '../../../devhost/parameters' */

/** What phone apps bring for the libraries of the plug-ins, and React Native's own views. */
const views = [
  /^RCT/,
  /^Android/,
  /^(ActivityIndicatorView|PullToRefreshView|UnimplementedNativeView)$/,
  /^RNC(SafeArea|WebView$)/,
  /^LottieAnimationView$/,
  /^RNSVG/,
  /^(Android)?BlurView$/,
];

/** Whether a phone of that system can show such a view. There are no native screens for HarmonyOS. */
export const hasView = (/** @type {System} */ system, /** @type {string} */ name) =>
  views.some(known => known.test(name)) || (system !== 'harmony' && /^RNS[A-Z][a-z]/.test(name));
