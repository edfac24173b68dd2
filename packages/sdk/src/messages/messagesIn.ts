import { recordsIn } from '../cloud/recordsIn';
import type { InboxMessage } from './inboxRecords';

/**
 * Reads a list of messages that came from outside. Messages without an id are left out: they can't be told apart or
 * deleted.
 */
export const messagesIn = <Message extends { id: string | number }>(list: unknown): Message[] =>
  recordsIn<Partial<Message>>(list).filter((message): message is Message => isId(message.id));

/** Whether all messages are complete. Incomplete ones are shown but not cached, so that they are fetched again. */
export const areSound = (messages: InboxMessage[]): boolean =>
  messages.every(
    ({ id, trigger, subject, content, duid, createTime, extra }) =>
      isId(id) && [trigger, subject, content, duid, createTime, extra].every(isTextIfAny),
  );

const isId = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const isTextIfAny = (value: unknown) => typeof (value ?? '') === 'string';
