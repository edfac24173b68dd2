import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { reportFailure } from '../errors/reportFailure';
import { say } from '../strings/localizationStrings';
import { changeAccount } from '../user/changeAccount';
import { proofTexts } from './proofTexts';
import type { Question } from './Question';

export const successShownMs = 2000;

/** The `finish` of a question that is asked before the phone number is unlinked. */
export const unbindMobile: Question['finish'] = async (proof, page) => {
  try {
    await changeAccount(() => getProfileRepository().unbindMobile(...proofTexts(proof)), {
      mobile: undefined,
    });
    showUnbound(page);
  } catch (error) {
    reportFailure('解绑手机号失败 err=', error);
  }
};

/** The `finish` of a question that is asked before the e-mail address is unlinked. */
export const unbindEmail: Question['finish'] = async (proof, page) => {
  try {
    await changeAccount(() => getProfileRepository().unbindEmail(...proofTexts(proof)), { email: undefined });
    showUnbound(page);
  } catch (error) {
    reportFailure('解绑邮箱失败 err=', error);
  }
};

function showUnbound({ endFlow }: Parameters<Question['finish']>[1]): void {
  useToastStore.getState().showToast(say('u_unbind_success'));
  endFlow(successShownMs);
}
