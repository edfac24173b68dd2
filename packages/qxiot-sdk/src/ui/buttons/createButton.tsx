import { memo } from 'react';
import type { ButtonProps } from './ButtonProps';
import { type ButtonType, LibraryButton } from './LibraryButton';

/** Makes a button component. With `isRecorded` off, it reports no presses and has no accessibility label. */
export const createButton = (type: ButtonType, isRecorded = true) =>
  Object.assign(
    memo((props: ButtonProps) => <LibraryButton {...props} type={type} isRecorded={isRecorded} />),
    { displayName: type.name || 'Button' },
  );
