import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { type RecordedProps, useRecordedPress } from './useRecordedPress';

/** A touchable area that dims while it is pressed. */
export function QXTouchableOpacity(props: RecordedProps<ComponentProps<typeof TouchableOpacity>>) {
  return <TouchableOpacity {...useRecordedPress(props)} />;
}
