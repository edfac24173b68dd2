import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { type RecordedProps, useRecordedPress } from './useRecordedPress';

/** A touchable area whose style can depend on whether it is pressed. */
export function QXPressable(props: RecordedProps<ComponentProps<typeof Pressable>>) {
  return <Pressable {...useRecordedPress(props)} />;
}
