import { fillIn } from '@norvane/sdk/src/text/fillIn';

/** What a screen reader says of a row's place in its list, from 0: nothing where a row stands alone. */
export function rowPlace(texts: { a11y_list_accessibility_label: string }, index = 0, count = 0): string {
  return count === 0 ? '' : fillIn(texts.a11y_list_accessibility_label, index + 1, count);
}
