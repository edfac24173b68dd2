import type { BlurViewProps } from '@react-native-community/blur';
import { View } from 'react-native';
import { HostConfig } from '../../helpers/HostConfig';
import { PlatformBlurView } from './PlatformBlurView';

/** Older phone apps come without the platform's blur. */
const isOffered = (HostConfig.apiLevel ?? 0) >= 10020;

/** Blurs what lies behind it where the phone app can. */
export function BlurView(props: BlurViewProps) {
  console.debug('BlurView Demo blurView', isOffered ? 'BlurView' : 'View', props, isOffered);
  return isOffered ? <PlatformBlurView {...props} /> : <View {...props} />;
}
