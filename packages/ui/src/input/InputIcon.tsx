import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { spacing } from '../theme/scales';
import type { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import type { PressCallback } from '../touchables/PressCallback';
import { QXPressable } from '../touchables/QXPressable';

interface InputIconProps {
  source: ImageSourcePropType;
  size: number;
  callback?: PressCallback;
  /** The event that is recorded if the callback has none of its own. */
  defaultKey: ClickEventID;
  label: string;
  style?: StyleProp<ImageStyle>;
}

/** A small button inside a field's row. Without `onPress`, it is only a picture. */
export function InputIcon({ source, size, callback, defaultKey, label, style }: InputIconProps) {
  const picture = <Image source={source} style={[{ width: size, height: size }, style]} />;
  if (!callback?.onPress) return picture;
  return (
    <QXPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={spacing.spacing_12}
      onPress={callback.onPress}
      clickEvent={clickEventOf(defaultKey, callback.clickEvent)}
    >
      {picture}
    </QXPressable>
  );
}
