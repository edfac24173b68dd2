import { Picture } from '@norvane/sdk/src/common/Picture';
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
  return (
    <Picture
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
