import { recordsIn } from '../cloud/recordsIn';
import type { InboxMessage } from './inboxRecords';

/** The messages of a list that came from outside. One without an id can't be told from others, nor be deleted. */
export const messagesIn = <Message extends { id: string | number }>(list: unknown): Message[] =>
  recordsIn<Partial<Message>>(list).filter((message): message is Message => isId(message.id));

/** Whether all are as they should be. Others show what they can, but nobody should keep them for the true ones. */
export const areSound = (messages: InboxMessage[]): boolean =>
  messages.every(
    ({ id, trigger, subject, content, duid, createTime, extra }) =>
      isId(id) && [trigger, subject, content, duid, createTime, extra].every(isTextIfAny),
  );

const isId = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const isTextIfAny = (value: unknown) => typeof (value ?? '') === 'string';
