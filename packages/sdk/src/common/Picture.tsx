import { Image, type ImageProps, View } from 'react-native';
import { useFailedUntilOnline } from './useFailedUntilOnline';

/** A picture. One from the internet that fails leaves its room empty, and is tried again at the next return. */
export function Picture(props: ImageProps) {
  const { source } = props;
  const address = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  // Whether one picture has failed says nothing about the next.
  return address ? <RemotePicture key={address} {...props} /> : <Image {...props} />;
}

function RemotePicture(props: ImageProps) {
  const [hasFailed, fail] = useFailedUntilOnline();
  return hasFailed ? <View style={props.style} /> : <Image {...props} onError={fail} />;
}
