/** HarmonyOS has nothing that blurs. */
export { View as PlatformBlurView } from 'react-native';
