import type { CommonTexts } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { formatString } from '@norvane/sdk/src/text/formatString';
import type { ListItemProps } from './ListItemProps';

/** The text that screen readers read for a row: its texts, its state and its position in the list. */
export function accessibilityLabel(props: ListItemProps, common: CommonTexts, stateWord = ''): string {
  const { title, trailingText, explain, listItemIndex = -1, listNumber = 0 } = props;
  const texts = [title, trailingText, explain].filter(Boolean).join(' ');
  const place =
    listItemIndex >= 0 && listNumber > 0
      ? formatString(common.a11y_list_accessibility_label, listItemIndex + 1, listNumber)
      : '';
  return `${texts} ${stateWord}${place}`;
}
