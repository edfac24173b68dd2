/*
 * Puts a delete button behind a card and lets the card slide aside to uncover it. The swipe hook
 * owns the offset: gestures move it through the pan handlers, and the button's focus, blur and
 * press move it through open and close. Where swiping isn't allowed, the children are rendered
 * without any wrapper.
 */
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { QXPressable } from '@norvane/ui/src/touchables/QXPressable';
import type { ReactNode } from 'react';
import { Animated, Image, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { useSwipe } from './useSwipe';

interface Props {
  /**
   * Changing this while the card is shown mounts the children anew, because they move into or out
   * of the wrapper, and their state is lost.
   */
  canSwipe: boolean;
  /** Spoken with the button. */
  name: string;
  onDelete: () => void;
  children: ReactNode;
}

/** A card that reveals a delete button when it is swiped aside. */
export const SwipeableItem = ({ canSwipe, children, ...props }: Props) =>
  canSwipe ? <Swipeable {...props}>{children}</Swipeable> : children;

function Swipeable({ name, onDelete, children }: Omit<Props, 'canSwipe'>) {
  const { a11y_delate } = useTexts(localizationStrings);
  const { pageBackgroundColor, system } = useColors();
  const images = useImages();
  const { offset, panHandlers, open, close } = useSwipe();
  const styles = useRTLCommonStyles(layout('right'), layout('left'));
  // Deleting goes through close, which gets the callback as its argument. Blur calls close without
  // one, inside an arrow function, so that the blur event isn't taken for a callback.
  const remove = () => close(onDelete);
  return (
    <View>
      <Animated.View
        {...panHandlers}
        // Cards can be translucent: the button must not shine through.
        style={[styles.card, { backgroundColor: pageBackgroundColor, transform: [{ translateX: offset }] }]}
      >
        {children}
      </Animated.View>
      <View style={styles.behind}>
        <QXPressable
          accessibilityRole="button"
          accessibilityLabel={`${a11y_delate} ${name}`}
          // Opens for users who reach the button with a keyboard or a screen reader, without swiping.
          onFocus={open}
          onBlur={() => close()}
          onAccessibilityTap={remove}
          onPress={remove}
          style={[styles.button, { backgroundColor: system.basic.error }]}
        >
          <Image source={images.delete} style={styles.icon} />
        </QXPressable>
      </View>
    </View>
  );
}

/**
 * The button comes later in the tree than the card, so the card needs its zIndex to cover it. With
 * its 12 of distance and 56 of width, the button takes up 68 at that edge.
 */
const layout = (end: 'left' | 'right') =>
  ({
    card: { borderRadius: 16, zIndex: 1 },
    behind: { position: 'absolute', top: 0, bottom: 0, [end]: 12, justifyContent: 'center' },
    button: { width: 56, height: 56, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
    icon: { width: 24, height: 24 },
  }) as const;
