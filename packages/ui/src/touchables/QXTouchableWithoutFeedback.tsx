import type { ComponentProps } from 'react';
import { TouchableWithoutFeedback } from 'react-native';
import { type RecordedProps, useRecordedPress } from './useRecordedPress';

/** A touchable area that looks the same while it is pressed. */
export function QXTouchableWithoutFeedback(
  props: RecordedProps<ComponentProps<typeof TouchableWithoutFeedback>>,
) {
  return <TouchableWithoutFeedback {...useRecordedPress(props)} />;
}
