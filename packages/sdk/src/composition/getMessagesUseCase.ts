/*
 * Builds the messages use case over the message repository when first asked, then keeps it.
 */
import { MessagesUseCaseImpl } from '../messages/MessagesUseCaseImpl';
import { getMessageRepository } from './getMessageRepository';
import { once } from './once';

export const getMessagesUseCase = once(() => new MessagesUseCaseImpl(getMessageRepository()));
