import { loadForUser } from '../session/loadForUser';
import type { MessageItem } from './MessageItem';
import type { MessageRepositoryImpl } from './MessageRepositoryImpl';
import type { MessagesUseCase } from './MessagesUseCase';
import { messageItems } from './messageItems';

export class MessagesUseCaseImpl implements MessagesUseCase {
  constructor(private readonly messageRepo: MessageRepositoryImpl) {}

  async fetch(id: string): Promise<MessageItem[]> {
    const records = await loadForUser(() => this.messageRepo.fetchMessagesById(id));
    return messageItems(id, records ?? []);
  }

  async getKept(id: string): Promise<MessageItem[] | undefined> {
    const kept = await this.messageRepo.getKeptMessagesById(id);
    return kept && messageItems(id, kept);
  }

  delete(id: string, ids: string[]): Promise<true> {
    return this.messageRepo.deleteMessagesById(id, ids);
  }
}
