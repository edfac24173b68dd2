/*
 * Wraps the content in a scroll view inside a view that adds padding at the bottom while the
 * keyboard is open, so that the content can still be scrolled into sight.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface KeyboardAvoidingContainerProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Also allows for the height of what is above the container: `keyboardVerticalOffset`, or else the navigation header.
   */
  adjustKeyboardVerticalOffset?: boolean;
  keyboardVerticalOffset?: number;
}

const gapBelowHeader = 20;

/** A scrolling page content that the keyboard never covers. */
export function KeyboardAvoidingContainer({
  children,
  containerStyle,
  adjustKeyboardVerticalOffset = false,
  keyboardVerticalOffset = 0,
}: KeyboardAvoidingContainerProps) {
  // Outside a navigator's screen there is no header height, which then counts as 0.
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  // An offset of 0 counts as not given: under a header of 56, the result is 56 + 20 = 76.
  const offset = keyboardVerticalOffset || headerHeight + gapBelowHeader;

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={adjustKeyboardVerticalOffset ? offset : 0}
      style={[styles.container, containerStyle]}
    >
      <ScrollView
        style={containerStyle}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * Short content grows to the full height, while long content can still exceed it and scroll.
 */
const styles = StyleSheet.create({ container: { flex: 1 }, content: { flexGrow: 1 } });
