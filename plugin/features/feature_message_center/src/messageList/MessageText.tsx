import type { MessageItem } from '@norvane/sdk/src/messages/MessageItem';
import { formatDateTime } from '@norvane/sdk/src/text/dates';
import { ListTextItem } from '@norvane/ui/src/list/ListTextItem';

interface Props {
  message: MessageItem;
  /** The smaller text below the title. */
  explain?: string;
  index: number;
  count: number;
  /** Whether screen readers read it as part of the button around it. */
  isInButton?: boolean;
}

/** The text and the time of a message. */
export function MessageText({ message: { title, time }, explain, index, count, isInButton }: Props) {
  return (
    <ListTextItem
      title={title}
      explain={explain}
      trailingText={formatDateTime(time)}
      listItemIndex={index}
      listNumber={count}
      listItemAccessibilityProps={isInButton ? { accessible: false } : undefined}
    />
  );
}
