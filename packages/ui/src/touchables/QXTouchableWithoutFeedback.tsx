import type { ComponentProps } from 'react';
import { TouchableWithoutFeedback } from 'react-native';
import { type RecordedProps, useRecordedPress } from './useRecordedPress';

/** Shows nothing of a press. */
export function QXTouchableWithoutFeedback(
  props: RecordedProps<ComponentProps<typeof TouchableWithoutFeedback>>,
) {
  return <TouchableWithoutFeedback {...useRecordedPress(props)} />;
}
