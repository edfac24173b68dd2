import { memo } from 'react';
import type { ButtonProps } from './ButtonProps';
import { type ButtonType, LibraryButton } from './LibraryButton';

/** Makes a button of the family, once for each. One that isn't recorded reports no press and carries no label. */
export const createButton = (type: ButtonType, isRecorded = true) =>
  Object.assign(
    memo((props: ButtonProps) => <LibraryButton {...props} type={type} isRecorded={isRecorded} />),
    { displayName: type.name || 'Button' },
  );
