import { accountLocalSource } from '@norvane/sdk/src/composition/getAccountRepository';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { reportFailure } from '../errors/reportFailure';
import { say } from '../strings/localizationStrings';
import { changeAccount } from '../user/changeAccount';
import { proofTexts } from './proofTexts';
import type { Question } from './Question';

export const successShownMs = 2000;

/** The `finish` of a question that is asked before the phone number is unlinked. */
export const unbindMobile: Question['finish'] = (proof, page) =>
  unbind(page, {
    request: () => getProfileRepository().unbindMobile(...proofTexts(proof)),
    change: { mobile: undefined },
    tag: '解绑手机号失败 err=',
  });

/** The `finish` of a question that is asked before the e-mail address is unlinked. */
export const unbindEmail: Question['finish'] = (proof, page) =>
  unbind(page, {
    request: () => getProfileRepository().unbindEmail(...proofTexts(proof)),
    change: { email: undefined },
    tag: '解绑邮箱失败 err=',
  });

interface Unbinding {
  request: () => Promise<void>;
  change: Parameters<typeof changeAccount>[1];
  /** The tag under which a failure is logged. */
  tag: string;
}

async function unbind(
  { run, endFlow }: Parameters<Question['finish']>[1],
  { request, change, tag }: Unbinding,
): Promise<void> {
  try {
    await run(async () => {
      await changeAccount(request, change);
      // Sign-in would offer the contact again, and a code that is sent there makes a new account.
      attempt('unbind', accountLocalSource().removeLastLoginInfo());
    });
  } catch (error) {
    reportFailure(tag, error);
    return;
  }
  useToastStore.getState().showToast(say('u_unbind_success'));
  endFlow(successShownMs);
}
