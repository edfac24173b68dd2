import type { BlurViewProps } from '@react-native-community/blur';
import { View } from 'react-native';
import { HostConfig } from '../../helpers/HostConfig';
import { PlatformBlurView } from './PlatformBlurView';

/** Older phone apps lack the native part. */
const isOffered = (HostConfig.apiLevel ?? 0) >= 10020;

/** Blurs what is behind it. With an older phone app, and on HarmonyOS, it is a plain view. */
export function BlurView(props: BlurViewProps) {
  console.debug('BlurView Demo blurView', isOffered ? 'BlurView' : 'View', props, isOffered);
  return isOffered ? <PlatformBlurView {...props} /> : <View {...props} />;
}
