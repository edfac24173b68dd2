import { recordsIn } from '@norvane/sdk/src/cloud/recordsIn';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getProductFeedbackService } from '@norvane/sdk/src/composition/getProductFeedbackService';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import type { FeedbackDetail } from '@norvane/sdk/src/feedback/feedbackRecords';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { alertFailure } from '../../../shell/errors/reportFailure';
import type { FeedbackHistoryRow } from '../../../shell/routes';
import { findUnreadReplies } from '../../../shell/updates/findUnreadReplies';
import { globalUpdateStore } from '../../../shell/updates/globalUpdateStore';

/** The user's feedback, loaded whenever the page comes to the front. Calls `onFail` when there is nothing to show. */
export function useFeedbackHistory(onFail: (error: unknown) => void) {
  const run = usePageTask();
  const [rows, setRows] = useState<FeedbackHistoryRow[]>();
  const [deleted, setDeleted] = useState<string[]>([]);
  const [isLoading, setLoading] = useState(true);

  const fail = useEffectEvent((error: unknown) => {
    // Where there are no rows, the page itself says that the network is missing.
    const isSaid = !rows && !isRefusal(error);
    (isSaid ? QXLog.error : alertFailure)('getFeedbackHistory', error);
    if (!rows) onFail(error);
  });
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      setLoading(true);
      loadForUser(loadHistory)
        .then(
          found => {
            if (!isWanted || !found) return;
            setRows(former => found.history ?? former ?? []);
            globalUpdateStore.hasFeedbackUpdates.set(found.hasUnread);
          },
          error => isWanted && fail(error),
        )
        .finally(() => isWanted && setLoading(false));
      return () => {
        isWanted = false;
      };
    }, []),
  );

  async function deleteFeedback(feedbackId: string): Promise<void> {
    try {
      await run(() => getProductFeedbackService(full).delFeedback(feedbackId));
      setDeleted(before => [...before, feedbackId]);
    } catch (error) {
      QXLog.error('delFeedback', error);
      // The cloud may have deleted it although its answer got lost. The new list tells.
      const found = await attempt('getFeedbackHistory', loadForUser(loadHistory));
      if (found?.history) setRows(found.history);
    }
  }

  return {
    // A list that was on its way meanwhile can still hold what was deleted.
    rows: rows?.filter(({ feedbackId }) => !deleted.includes(feedbackId)),
    isLoading,
    deleteFeedback,
  };
}

interface History {
  history?: FeedbackHistoryRow[];
  /** Whether any reply is unread, also one to a feedback that isn't in the list. */
  hasUnread: boolean;
}

async function loadHistory(): Promise<History> {
  const [feedback, unread] = await Promise.all([
    getProductFeedbackService(full).getFeedbackHistory(),
    findUnreadReplies(),
  ]);
  const history =
    feedback &&
    recordsIn<FeedbackDetail>(feedback).map(({ id, content }) => ({
      feedbackId: String(id),
      title: String(content ?? ''),
      isShowRedPoint: unread.includes(String(id)),
    }));
  return { history: history ?? undefined, hasUnread: unread.length > 0 };
}
