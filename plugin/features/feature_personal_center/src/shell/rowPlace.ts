/** What a screen reader says of a row's place in its list, from 0: nothing where a row stands alone. */
export function rowPlace(texts: { a11y_list_accessibility_label: string }, index = 0, count = 0): string {
  if (count === 0) return '';
  return texts.a11y_list_accessibility_label.replace('%i', String(index + 1)).replace('%i', String(count));
}
