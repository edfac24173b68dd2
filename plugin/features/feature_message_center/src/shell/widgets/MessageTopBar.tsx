import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { BarButton } from '@norvane/ui/src/page/BarButton';
import { barHeight, useBarStyles } from '@norvane/ui/src/page/useBarStyles';
import { goBackOrLeave } from '@norvane/ui/src/plugin/goBackOrLeave';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { leaveMessageCenter } from '../leaveMessageCenter';
import { localizationStrings } from '../strings/localizationStrings';
import { useImages } from '../theme/useImages';
import { useMessageNavigation } from '../useMessageNavigation';

export interface MessageTopBarProps {
  /** The icon of the button at the end of the bar. Without it, there is no button. */
  rightIcon?: ImageSourcePropType;
  onRightClick?: () => void;
  /** The button's name for screen readers. */
  label?: string;
}

/** The bar with the back button, which closes the plug-in on the first page. The titles are in the pages' content. */
export function MessageTopBar({ rightIcon, onRightClick, label }: MessageTopBarProps) {
  const { back } = useTexts(localizationStrings);
  const { NavBack } = useImages();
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
  /** Together with the button's touch area, the icon is 24 points from the edge. */
  button: { marginHorizontal: 12 },
  icon: { width: 20, height: 20 },
});
