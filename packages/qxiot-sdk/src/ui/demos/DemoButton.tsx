/*
 * Draws a text button with one shared look. The caller's style comes last in the array, so it wins
 * over this one.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PureTextButton } from '../buttons/buttons';

/** White and round. */
export const DemoButton = (props: ComponentProps<typeof PureTextButton>) => (
  <PureTextButton {...props} style={[styles.button, props.style]} />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'auto', margin: 8, paddingHorizontal: 16, paddingVertical: 10, borderRadius: 20 },
});
