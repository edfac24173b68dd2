import { useFailedUntilOnline } from '@norvane/sdk/src/common/useFailedUntilOnline';
import { isRefusal } from '@norvane/sdk/src/errors/isRefusal';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useState } from 'react';
import { alertView } from '../../../shell/overlays/alertStore';
import type { ProfileRoutes } from '../../../shell/routes';
import { say } from '../../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { useUid } from '../../../shell/user/useUid';
import { Cell } from '../../../shell/widgets/Cell';
import { CellGroup } from '../../../shell/widgets/CellGroup';
import { LoadingAnimationOverlay } from '../../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../../shell/widgets/NetworkErrorOverlay';
import { NoContentView } from '../../../shell/widgets/NoContentView';
import { PageBody } from '../../../shell/widgets/PageBody';
import { useFeedbackHistory } from './useFeedbackHistory';

/** What the user has written to the maker. A red dot marks a reply that hasn't been read. */
export const FeedbackHistoryPage: Page<ProfileRoutes, 'QXFeedbackHistory'> = () => {
  const uid = useUid();
  const [hasFailed, fail] = useFailedUntilOnline();
  const [isRefused, setIsRefused] = useState(false);
  const onFail = (error: unknown) => {
    setIsRefused(isRefusal(error));
    fail();
  };
  if (!hasFailed) return <FeedbackHistory key={uid} onFail={onFail} />;
  // A dialog says why the cloud has refused.
  return isRefused ? <PageBody /> : <NetworkErrorOverlay />;
};

function FeedbackHistory({ onFail }: { onFail: (error: unknown) => void }) {
  const navigation = useProfileNavigation();
  const { rows, isLoading, deleteFeedback } = useFeedbackHistory(onFail);
  return (
    <>
      <PageBody>
        {rows && rows.length > 0 && (
          <CellGroup>
            {rows.map((row, index) => (
              <Cell
                key={row.feedbackId}
                title={row.title}
                titleNumberOfLines={1}
                hasNews={row.isShowRedPoint}
                index={index}
                count={rows.length}
                onPress={() => navigation.navigate('QXFeedbackHistoryDetail', { feedbackItem: row })}
                onLongPress={() =>
                  alertView.customAlert({
                    message: say('qx_feedback_history_delete_tip'),
                    onConfirm: () => deleteFeedback(row.feedbackId),
                  })
                }
              />
            ))}
          </CellGroup>
        )}
        {rows?.length === 0 && !isLoading && <NoContentView picture="no_content" />}
      </PageBody>
      {isLoading && <LoadingAnimationOverlay />}
    </>
  );
}
