import type { ComponentProps } from 'react';
import { TouchableHighlight } from 'react-native';
import { type RecordedProps, useRecordedPress } from './useRecordedPress';

/** A touchable area that shows a colour below its content while it is pressed. */
export function QXTouchableHighlight(props: RecordedProps<ComponentProps<typeof TouchableHighlight>>) {
  return <TouchableHighlight {...useRecordedPress(props)} />;
}
