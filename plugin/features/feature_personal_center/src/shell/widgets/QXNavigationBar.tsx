import { NavigationBarType, type NavigationExtraButton } from '@norvane/ui/src/page/barProps';
import { NavigationBar } from '@norvane/ui/src/page/NavigationBar';
import { Animated } from 'react-native';
import { useColors } from '../theme/ThemeStore';

interface Props {
  title: string;
  color: string;
  onPressBack: () => void;
  onPressTitle?: () => void;
  /** At the end of the bar. */
  action?: NavigationExtraButton;
}

const opaque = new Animated.Value(1);

/** The bar of the pages whose title stands nowhere else. */
export function QXNavigationBar({ title, color, onPressBack, onPressTitle, action }: Props) {
  const { pageMainTextColor } = useColors();
  return (
    <NavigationBar
      type={NavigationBarType.Standard}
      title={title}
      titleOpacity={opaque}
      titleRepeated={false}
      titleNumberOfLines={2}
      navigationBarStyle={{ backgroundColor: color }}
      navigationTitleStyle={{ color: pageMainTextColor }}
      onPressBack={{ onPress: onPressBack }}
      onPressTitle={onPressTitle && { onPress: onPressTitle }}
      firstExtraButton={action}
    />
  );
}
