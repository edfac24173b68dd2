import { memo, type ReactNode } from 'react';
import { type ColorValue, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { borderRadius as radii, spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';

interface ListGroupProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  paddingHorizontal?: number;
  paddingVertical?: number;
  scrollable?: boolean;
  backgroundColor?: ColorValue;
  borderRadius?: number;
}

/** The rounded card that holds the rows of a list. */
export const ListGroup = memo(function ListGroup({
  children,
  style,
  paddingHorizontal,
  paddingVertical,
  scrollable = false,
  backgroundColor,
  borderRadius,
}: ListGroupProps) {
  const { Backgrounds } = useUIThemeStore(state => state.theme.colors);
  const inside = { paddingVertical: paddingVertical || spacing.spacing_8 };
  return (
    <View
      style={[
        { borderRadius: radii.radius_20, overflow: 'hidden', backgroundColor: Backgrounds.Tertiary },
        style,
        paddingHorizontal ? { paddingHorizontal } : undefined,
        !scrollable && inside,
        backgroundColor !== undefined && { backgroundColor },
        borderRadius !== undefined && { borderRadius },
      ]}
    >
      {scrollable ? (
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={inside}>
          {children}
        </ScrollView>
      ) : (
        children
      )}
    </View>
  );
});
