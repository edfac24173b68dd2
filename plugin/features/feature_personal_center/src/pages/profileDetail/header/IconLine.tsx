import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { spacing } from '@norvane/ui/src/theme/scales';
import { QXPressable } from '@norvane/ui/src/touchables/QXPressable';
import { Image, type ImageSourcePropType, type StyleProp, type TextStyle } from 'react-native';
import type { ProfileDetailPageClickEventID } from '../../../shell/clickEvents';

interface Props {
  text: string;
  textStyle: StyleProp<TextStyle>;
  /** Shows what a press does. */
  icon: ImageSourcePropType;
  iconSize: number;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
  clickKey: ProfileDetailPageClickEventID;
}

/** A line of text that can be pressed, icon and all. */
export function IconLine({ text, textStyle, icon, iconSize, clickKey, ...press }: Props) {
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  return (
    <QXPressable {...press} accessibilityRole="button" clickEvent={{ key: clickKey }} style={styles.line}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
      <Image source={icon} style={{ width: iconSize, height: iconSize }} />
    </QXPressable>
  );
}

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    line: { flexDirection, alignItems: 'center', gap: spacing.spacing_6, maxWidth: '100%' },
    text: { flexShrink: 1 },
  }) as const;
