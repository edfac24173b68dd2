import { type ChoiceKindName, choiceKinds } from '../controls/choiceKinds';
import type { PressCallback } from '../touchables/PressCallback';
import type { RowKind } from './ListItem';

interface Choice extends PressCallback {
  isOn?: boolean;
  disabled?: boolean;
  /** Read by screen readers before the state. */
  label?: string;
}

/**
 * Lets a row stand in for the control in it: pressing anywhere on the row changes the control, and screen readers read
 * the control's state for the row.
 */
export function choiceRow(kind: ChoiceKindName, choice: Choice): Pick<RowKind, 'press' | 'stateWord'> {
  const { isOn, disabled, label = '', onPress, clickEvent } = choice;
  return {
    stateWord: texts => label + choiceKinds[kind].stateWord(texts, isOn),
    press: {
      dims: false,
      disabled,
      onPress,
      onAccessibilityTap: onPress,
      clickEvent: choiceKinds[kind].clickEvent(clickEvent, isOn),
    },
  };
}

/**
 * The props of the control in a row. Keyboards and screen readers use the row instead, unless the owner makes the
 * control accessible.
 */
export const leftToTheRow = <Props extends { accessible?: boolean }>(own?: Props) =>
  own?.accessible ? own : { accessible: false, 'aria-hidden': true, tabIndex: -1 as const, ...own };
