import { QXAppSysModule } from '@norvane/sdk/src/host/QXAppSysModule';
import { type BlurViewProps, BlurView as PlatformBlurView } from '@react-native-community/blur';
import { View } from 'react-native';

/** Older phone apps come without the platform's blur. */
const isOffered = (QXAppSysModule?.apiLevel ?? 0) >= 10020;

/** Blurs what lies behind it where the phone app can. */
export function BlurView(props: BlurViewProps) {
  console.debug('BlurView Demo blurView', isOffered ? 'BlurView' : 'View', props, isOffered);
  return isOffered ? <PlatformBlurView {...props} /> : <View {...props} />;
}
