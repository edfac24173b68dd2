import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { reportFailure } from '../errors/reportFailure';
import { say } from '../strings/localizationStrings';
import { changeAccount } from '../user/changeAccount';
import { proofTexts } from './proofTexts';
import type { Question } from './Question';

const successShownMs = 2000;

/** What `startAuth` finishes with when the phone number is to go from the account. */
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

/** What `startAuth` finishes with when the e-mail address is to go from the account. */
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
