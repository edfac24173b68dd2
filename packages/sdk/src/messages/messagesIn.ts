import { recordsIn } from '../cloud/recordsIn';

/** The messages of a list that came from outside. One without an id can't be told from others, nor be deleted. */
export const messagesIn = <Message extends { id: string | number }>(list: unknown): Message[] =>
  recordsIn<Partial<Message>>(list).filter(
    (message): message is Message => message.id !== undefined && message.id !== null,
  );
