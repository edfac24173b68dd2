import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { BarButton } from '@norvane/ui/src/page/BarButton';
import { barHeight, useBarStyles } from '@norvane/ui/src/page/useBarStyles';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { leaveMessageCenter } from '../leaveMessageCenter';
import { localizationStrings } from '../strings/localizationStrings';
import { useMessageUIThemeStore } from '../theme/useMessageUIThemeStore';
import { useMessageNavigation } from '../useMessageNavigation';

export interface MessageTopBarProps {
  /** What the page offers at the end of its bar, if anything. */
  rightIcon?: ImageSourcePropType;
  onRightClick?: () => void;
  /** Says what the icon does. */
  label?: string;
}

/** The way back, from the first page out of the plug-in. Titles stand in the pages. */
export function MessageTopBar({ rightIcon, onRightClick, label }: MessageTopBarProps) {
  const { back } = useTexts(localizationStrings);
  const { NavBack } = useMessageUIThemeStore(store => store.theme.images);
  const navigation = useMessageNavigation();
  const { row, backIcon } = useBarStyles();
  return (
    <View style={[row, styles.bar]}>
      <BarButton
        icon={NavBack}
        iconStyle={[styles.icon, backIcon]}
        style={styles.button}
        accessibilityLabel={back}
        onPress={() => goBackOrLeave(navigation, leaveMessageCenter)}
      />
      {rightIcon ? (
        <BarButton
          icon={rightIcon}
          iconStyle={styles.icon}
          style={styles.button}
          accessibilityLabel={label}
          onPress={onRightClick}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: barHeight, justifyContent: 'space-between' },
  /** With the room that it leaves for a finger, the icon stands 24 from the edge. */
  button: { marginHorizontal: 12 },
  icon: { width: 20, height: 20 },
});
