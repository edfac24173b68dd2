import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getMessagesUseCase } from '@norvane/sdk/src/composition/getMessagesUseCase';
import { attempt } from '@norvane/sdk/src/log/attempt';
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
 * The messages of a channel or a device, by its id. They are loaded when the page opens, when the network comes back and
 * after a clearing: until then, and if that fails, the page has those of the last time.
 */
export function useMessageDetailViewModel(id: string) {
  const isOnline = useIsConnected();
  const [messages, setMessages] = useState<MessageItem[]>();
  const [hasFailed, fail, tryAgain] = useFailedUntilOnline();
  /** The messages go from the page before the server has answered. */
  const [isClearing, setIsClearing] = useState(false);

  useEffect(() => {
    if (!isOnline || hasFailed || isClearing) return undefined;
    let isAwaited = true;
    const load = async () => {
      const useCase = getMessagesUseCase();
      const fetched = attempt(TAG, useCase.fetch(id));
      const kept = await attempt(TAG, useCase.getKept(id));
      if (isAwaited && kept) setMessages(shown => shown ?? kept);
      const found = await fetched;
      if (!isAwaited) return;
      // An empty list may have got messages since: it doesn't stand in for one that can't be had.
      setMessages(shown => found ?? (shown?.length ? shown : undefined));
      if (!found) fail();
    };
    load();
    return () => {
      isAwaited = false;
    };
  }, [id, isOnline, hasFailed, isClearing, fail]);

  const isConnected = isOnline && (messages !== undefined || !hasFailed);
  const payload = (isOnline && !isClearing && messages) || [];
  const state: MessageListState = {
    isConnected,
    payload,
    isInitialized: !isConnected || messages !== undefined,
  };

  /** Answers whether all messages are deleted that were there when the user wished so. */
  const deleteAllMessages = async (): Promise<boolean> => {
    setIsClearing(true);
    const isCleared = await attempt(TAG, getMessagesUseCase().clear(id, payload));
    // Unless all were refused, those on the page are gone. What is left of the others, only the server knows.
    if (isCleared !== undefined) {
      setMessages(isCleared ? [] : undefined);
      tryAgain();
    }
    setIsClearing(false);
    return isCleared ?? false;
  };

  return { state, deleteAllMessages };
}
