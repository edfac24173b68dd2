/** What a message shows. */
export interface MessageItem {
  /** By which it is deleted. Promotions come from two servers and can have equal ids: `messageKey` tells all apart. */
  id: string;
  title: string;
  subtitle?: string;
  /** Of promotions only: "push" for one from the inbox, else the kind of activity. */
  type?: string;
  /** The device that it is about. */
  duid?: string;
  /** For `formatDateTime`. Empty when the server told none. */
  time: string;
  picture?: string;
  jumpAddress?: JumpAddress;
}

/** Where a tap leads: a link, or a page that the host knows. */
export type JumpAddress = string | { type: string; target: string; param?: unknown };

/** Unique within one list. */
export const messageKey = ({ type = '', id }: MessageItem) => `${type} ${id}`;
