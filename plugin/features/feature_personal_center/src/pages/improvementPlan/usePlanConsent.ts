import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { full } from '@norvane/sdk/src/composition/editions/full';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { reportFailure, reportLate } from '../../shell/errors/reportFailure';
import { usePageContent } from '../../shell/usePageContent';

async function readConsent(): Promise<boolean | null> {
  const consents = await loadForUser(
    async () => (await getUserAuthService(full).getCheckAppAgreement()) ?? {},
  );
  // Who was never asked has no consent on record.
  return consents ? consents.improvementPlanAgree === true : null;
}

const TAG = 'ImprovementPlan: ';

/** The user's consent to the improvement plan, undefined until the cloud has told. */
export function usePlanConsent() {
  const isMounted = useIsMounted();
  const runTask = usePageTask(reportLate);
  const consent = usePageContent('ImprovementPlan', () =>
    readConsent().catch(error => {
      if (isMounted()) reportFailure(TAG, error);
      return null;
    }),
  );

  const changeConsent = async (isJoining: boolean) => {
    try {
      await runTask(() =>
        asShownUser(() => getUserAuthService(full).setSignOrCancelImprovementPlan(isJoining)),
      );
      consent.setContent(isJoining);
    } catch (error) {
      reportFailure(TAG, error);
      // The cloud may have taken it all the same.
      consent.reload();
    }
  };

  const hasAgreed = consent.content;
  return { hasAgreed, isLoading: hasAgreed === undefined && !consent.hasFailed, changeConsent };
}
