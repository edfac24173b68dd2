import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { CommonTexts } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import { handleCheckboxClickEvent } from '../touchables/handleCheckboxClickEvent';

interface ChoiceKind {
  stateWord(texts: CommonTexts, isOn?: boolean): string;
  /** The event to record for a press: the caller's own, else the one that all controls of this kind share. */
  clickEvent(given?: ClickEvent | null, isOn?: boolean): ClickEvent | null;
}

/**
 * The words for screen readers and the recorded events of each kind of control. Rows with such a control use them too.
 */
export const choiceKinds = {
  switch: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_switch_selected : texts.a11y_switch_unselect),
    clickEvent: given => clickEventOf(ClickEventID.switch, given),
  },
  radio: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_single_selected : texts.a11y_single_unselect),
    clickEvent: given => clickEventOf(ClickEventID.radio, given),
  },
  checkbox: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_multi_selected : texts.a11y_multi_unselect),
    clickEvent: handleCheckboxClickEvent,
  },
} satisfies Record<string, ChoiceKind>;

export type ChoiceKindName = keyof typeof choiceKinds;
