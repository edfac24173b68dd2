export { BlurView as PlatformBlurView } from '@react-native-community/blur';
