import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { getMessagesUseCase } from '@norvane/sdk/src/composition/getMessagesUseCase';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { PROMOTION_ID } from '@norvane/sdk/src/messages/channelIds';
import type { MessageItem } from '@norvane/sdk/src/messages/MessageItem';
import { useEffect, useState } from 'react';
import { useIsConnected } from '../shell/useIsConnected';

const TAG = 'useMessageDetailViewModel';

export interface MessageListState {
  /** Also false when the list can't be loaded, even if the phone says that it is online. */
  isConnected: boolean;
  /** Newest first. */
  payload: MessageItem[];
  /** True once there is something to show: the list, or that it can't be loaded. */
  isInitialized: boolean;
}

/**
 * The messages of a list, by its id. They are loaded when the page opens, when the network is back, and after clearing.
 * Until then, and if loading fails, the page shows the list as it was last stored.
 */
export function useMessageDetailViewModel(id: string) {
  const isOnline = useIsConnected();
  const [messages, setMessages] = useState<MessageItem[]>();
  const [hasFailed, fail, tryAgain] = useFailedUntilOnline();
  /** While the messages are being deleted, the page already shows an empty list. */
  const [isClearing, setIsClearing] = useState(false);

  useEffect(() => {
    if (!isOnline || hasFailed || isClearing) return undefined;
    let isAwaited = true;
    const load = async () => {
      const useCase = getMessagesUseCase();
      const fetched = attempt(TAG, useCase.fetch(id));
      const reading = attempt(TAG, useCase.getKept(id));
      // Only some of the promotions are kept, and would jump when the others come. So these get a moment to do so.
      if (id !== PROMOTION_ID || !(await attempt(TAG, withinLimit(fetched, quick)))) {
        const kept = await reading;
        if (isAwaited && kept) setMessages(shown => shown ?? kept);
      }
      const found = await fetched;
      if (!isAwaited) return;
      // An empty list may have new messages by now. So if loading fails, the page must not go on showing it as empty.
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

  /** Deletes the shown messages and all older ones, and returns whether all of them are gone. */
  const deleteAllMessages = async (): Promise<boolean> => {
    setIsClearing(true);
    const isCleared = await attempt(TAG, getMessagesUseCase().clear(id, payload));
    // Undefined means that nothing was deleted. False means that the shown messages are gone, but the server may have
    // older ones, so the list is loaded again.
    if (isCleared !== undefined) {
      setMessages(isCleared ? [] : undefined);
      tryAgain();
    }
    setIsClearing(false);
    return isCleared ?? false;
  };

  return { state, hasFailed, deleteAllMessages };
}
