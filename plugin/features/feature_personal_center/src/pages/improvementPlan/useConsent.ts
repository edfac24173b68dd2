import { full } from '@norvane/sdk/src/composition/editions/full';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { incompleteAnswer } from '@norvane/sdk/src/errors/incompleteAnswer';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useEffect, useState } from 'react';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { showToast } from '../../shell/overlays/showToast';
import { useFailedUntilOnline } from '../../shell/useFailedUntilOnline';

async function readConsent(): Promise<boolean> {
  const consents = await loadForUser(getUserAuthService(full).getCheckAppAgreement);
  if (typeof consents?.improvementPlanAgree !== 'boolean') throw incompleteAnswer('the consent');
  return consents.improvementPlanAgree;
}

function tellFailure(error: unknown): void {
  QXLog.error('ImprovementPlan: ', error);
  showToast(getErrorMessage(error));
}

/** The user's consent to the improvement plan, undefined until the cloud has told. */
export function useConsent() {
  const [hasAgreed, setHasAgreed] = useState<boolean>();
  const [hasFailed, fail] = useFailedUntilOnline();
  const runTask = usePageTask();

  const isLoading = hasAgreed === undefined && !hasFailed;
  useEffect(() => {
    if (!isLoading) return undefined;
    let isWanted = true;
    readConsent().then(
      consent => isWanted && setHasAgreed(consent),
      error => {
        if (!isWanted) return;
        tellFailure(error);
        fail();
      },
    );
    return () => {
      isWanted = false;
    };
  }, [isLoading, fail]);

  const changeConsent = async (isJoining: boolean) => {
    try {
      await runTask(() =>
        asShownUser(() => getUserAuthService(full).setSignOrCancelImprovementPlan(isJoining)),
      );
      setHasAgreed(isJoining);
    } catch (error) {
      tellFailure(error);
      // The cloud may have taken it all the same, so it is asked.
      setHasAgreed(undefined);
    }
  };

  return { hasAgreed, isLoading, changeConsent };
}
