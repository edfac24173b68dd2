import { type ChoiceKindName, choiceKinds } from '../controls/choiceKinds';
import type { PressCallback } from '../touchables/PressCallback';
import type { RowKind } from './ListItem';

interface Choice extends PressCallback {
  isOn?: boolean;
  disabled?: boolean;
  /** Spoken before the state. */
  label?: string;
}

/** A row that acts and speaks for the control in it: a press anywhere on it is a press on the control. */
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

/** The control itself is for fingers only. */
export const leftToTheRow = { accessible: false, 'aria-hidden': true } as const;
