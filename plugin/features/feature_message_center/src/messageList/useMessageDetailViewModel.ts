import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getMessagesUseCase } from '@norvane/sdk/src/composition/getMessagesUseCase';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { MessageItem } from '@norvane/sdk/src/messages/MessageItem';
import { useEffect, useState } from 'react';
import { useIsConnected } from '../shell/useMessageAppStore';

const TAG = 'useMessageDetailViewModel';

export interface MessageListState {
  /** False too while the list can't be had, whatever the phone says of its network. */
  isConnected: boolean;
  /** Newest first. */
  payload: MessageItem[];
  /** Something is known, be it only that the list can't be had. */
  isInitialized: boolean;
}

/**
 * The messages of a channel or a device, by its id. They are loaded when the page opens and when the network comes
 * back: until then, and if that fails, the page has those of the last time.
 */
export function useMessageDetailViewModel(id: string) {
  const isOnline = useIsConnected();
  const [messages, setMessages] = useState<MessageItem[]>();
  const [hasFailed, fail] = useFailedUntilOnline();
  /** Gone from the page before the server has answered, and back in their places if it refuses. */
  const [deletedIds, setDeletedIds] = useState<string[]>([]);

  useEffect(() => {
    if (!isOnline || hasFailed) return undefined;
    let isAwaited = true;
    const load = async () => {
      const useCase = getMessagesUseCase();
      const fetched = attempt(TAG, useCase.fetch(id));
      const kept = await attempt(TAG, useCase.getKept(id));
      if (isAwaited && kept) setMessages(shown => shown ?? kept);
      const found = await fetched;
      if (!isAwaited) return;
      if (found) setMessages(found);
      else fail();
    };
    load();
    return () => {
      isAwaited = false;
    };
  }, [id, isOnline, hasFailed, fail]);

  const isConnected = isOnline && (messages !== undefined || !hasFailed);
  const payload = (isOnline && messages?.filter(message => !deletedIds.includes(message.id))) || [];
  const state: MessageListState = {
    isConnected,
    payload,
    isInitialized: !isConnected || messages !== undefined,
  };

  /** Answers whether the messages are deleted. */
  const deleteAllMessages = async (): Promise<boolean> => {
    const ids = payload.map(message => message.id);
    setDeletedIds(others => [...others, ...ids]);
    try {
      return await getMessagesUseCase().delete(id, ids);
    } catch (error) {
      QXLog.error(TAG, 'delete', error);
      setDeletedIds(all => all.filter(deleted => !ids.includes(deleted)));
      return false;
    }
  };

  return { state, deleteAllMessages };
}
