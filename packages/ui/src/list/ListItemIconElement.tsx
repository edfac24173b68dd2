import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { Image, type ImageProps, View } from 'react-native';
import { iconSize } from '../theme/scales';
import type { ListItemProps } from './ListItemProps';
import { useRowStyles } from './useRowStyles';

export enum IconType {
  IconTypeIcon = 'IconTypeIcon',
  IconTypePhoto = 'IconTypePhoto',
  IconTypeAvatar = 'IconTypeAvatar',
}

/** The picture before the title. */
export function ListItemIconElement({
  iconSource,
  iconWidth,
  iconHeight,
  iconStyle,
  iconType,
}: ListItemProps & { iconType: IconType }) {
  const styles = useRowStyles();
  if (!iconSource) return null;
  const size = iconType === IconType.IconTypeIcon ? iconSize.iconSize_20 : iconSize.iconSize_40;
  const address = typeof iconSource === 'object' && 'uri' in iconSource ? iconSource.uri : undefined;
  const Picture = address ? RemotePicture : Image;
  return (
    <Picture
      // Whether one picture has failed says nothing about the next.
      key={address}
      source={iconSource}
      style={[
        styles.picture,
        { width: size, height: size },
        iconStyle,
        iconWidth ? { width: iconWidth } : undefined,
        iconHeight ? { height: iconHeight } : undefined,
        iconType === IconType.IconTypeAvatar && { borderRadius: (iconWidth || size) / 2 },
      ]}
    />
  );
}

/** A picture from the internet. One that fails leaves its room empty, and is tried again at the next return. */
function RemotePicture(props: ImageProps) {
  const [hasFailed, fail] = useFailedUntilOnline();
  return hasFailed ? <View style={props.style} /> : <Image {...props} onError={fail} />;
}
