import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { questions } from '../../shell/authentication/Question';
import { reportFailure } from '../../shell/errors/reportFailure';
import { useFlowEnd } from '../../shell/forms/useFlowEnd';
import type { Ticket } from '../../shell/handover';
import { useGoBack } from '../../shell/useGoBack';
import { useProfileNavigation } from '../../shell/useProfileNavigation';

interface Attempt {
  proof: Partial<OwnerProof> & Pick<OwnerProof, 'authType'>;
  /** Asks the cloud whether the proof is right. */
  check(): Promise<unknown>;
  /** The tag under which a failure is logged. */
  tag: string;
}

const nothingProven: OwnerProof = {
  authType: UserAuthType.PASSWORD,
  password: '',
  code: '',
  countryCode: '',
  mobile: '',
  email: '',
};

/**
 * For a page that takes one kind of proof. Once the cloud has accepted it, the question that opened the page gets it,
 * unless the user has left by then.
 */
export function useProving(asked: { ticket: Ticket } | undefined) {
  const question = questions.useGiven(asked?.ticket);
  const navigation = useProfileNavigation();
  const goBack = useGoBack();
  const run = usePageTask();
  const { hasEnded, finish, endFlow } = useFlowEnd('QXAuthenticationView');

  /** Answers whether the proof was right. */
  async function prove({ proof, check, tag }: Attempt): Promise<boolean> {
    if (hasEnded) return true;
    try {
      await run(check);
    } catch (error) {
      reportFailure(tag, error);
      return false;
    }
    // The phone app has opened the page, so nobody waits for the proof.
    if (!question) goBack();
    else await finish(() => question.finish({ ...nothingProven, ...proof }, { navigation, run, endFlow }));
    return true;
  }

  return { prove, hasEnded };
}
