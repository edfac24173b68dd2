/*
 * Draws a bordered card in the theme's colours around the rows it is given.
 */
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useColors } from '../theme/ThemeStore';

/** The card that holds the rows of a menu. */
export function CellGroup({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { cellBackBorder, pageCellBack } = useColors();
  // `style` comes last in the list, so a caller can override the card's margins and its border.
  return (
    <ListGroup
      style={[styles.card, { borderColor: cellBackBorder }, style]}
      backgroundColor={pageCellBack}
      borderRadius={16}
    >
      {children}
    </ListGroup>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 16, borderWidth: 1 } });
