import type { ClickEvent } from '@norvane/sdk/src/statistics/useRecordEvent';
import type { CommonTexts } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { ClickEventID } from '../touchables/ClickEventID';
import { handleCheckboxClickEvent } from '../touchables/handleCheckboxClickEvent';

interface ChoiceKind {
  stateWord(texts: CommonTexts, isOn?: boolean): string;
  /** What is recorded of a press: the owner's own record, or one for any control of the kind. */
  clickEvent(given?: ClickEvent, isOn?: boolean): ClickEvent;
}

/** What a control says and records, and likewise the row that holds it. */
export const choiceKinds = {
  switch: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_switch_selected : texts.a11y_switch_unselect),
    clickEvent: (given = { key: ClickEventID.switch }) => given,
  },
  radio: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_single_selected : texts.a11y_single_unselect),
    clickEvent: (given = { key: ClickEventID.radio }) => given,
  },
  checkbox: {
    stateWord: (texts, isOn) => (isOn ? texts.a11y_multi_selected : texts.a11y_multi_unselect),
    clickEvent: handleCheckboxClickEvent,
  },
} satisfies Record<string, ChoiceKind>;

export type ChoiceKindName = keyof typeof choiceKinds;
