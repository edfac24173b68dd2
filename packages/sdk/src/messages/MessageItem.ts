/** A message as a page shows it. */
export interface MessageItem {
  /**
   * The id for deleting the message. It isn't unique among promotions, which come from two servers: use `messageKey` to
   * tell them apart.
   */
  id: string;
  title: string;
  subtitle?: string;
  /** Only promotions have a type: "push" for those from the inbox, else the kind of activity. */
  type?: string;
  /** The id of the device that the message is about. */
  duid?: string;
  /** A time for `formatDateTime`. Empty when the server sent none. */
  time: string;
  picture?: string;
  jumpAddress?: JumpAddress;
}

/** What opens when the message is tapped: a link, or a page of the host. */
export type JumpAddress = string | { type: string; target: string; param?: unknown };

/** Unique within one list. */
export const messageKey = ({ type = '', id }: MessageItem) => `${type} ${id}`;
