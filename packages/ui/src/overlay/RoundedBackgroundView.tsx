import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { borderRadius } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';

interface RoundedBackgroundViewProps extends ViewProps {
  borderRadius?: number;
  shadow?: boolean;
  elevation?: number;
}

/** The rounded panel behind the content of a modal. */
export const RoundedBackgroundView = memo(function RoundedBackgroundView({
  borderRadius: radius = borderRadius.radius_32,
  shadow = false,
  elevation = 2,
  style,
  ...viewProps
}: RoundedBackgroundViewProps) {
  const colors = useUIThemeStore(state => state.theme.colors);
  const shadowStyle = {
    shadowColor: colors.Grays.Black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation,
  };
  return (
    <View
      {...viewProps}
      style={[
        { overflow: 'hidden', borderRadius: radius, backgroundColor: colors.BackgroundsElevated.Primary },
        shadow && shadowStyle,
        style,
      ]}
    />
  );
});
