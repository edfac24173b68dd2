import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { reportFailure } from '../errors/reportFailure';
import { localizationStrings } from '../strings/localizationStrings';
import { syncUserInfo } from '../user/syncUserInfo';
import { useInfoStore } from '../user/useInfoStore';
import { proofTexts } from './proofTexts';
import type { ProvingPage, Question } from './Question';

const successShownMs = 2000;

/** What `startAuth` finishes with when the phone number is to go from the account. */
export const unbindMobile: Question['finish'] = async (proof, page) => {
  try {
    await getProfileRepository().unbindMobile(...proofTexts(proof));
    showUnbound({ mobile: undefined }, page);
  } catch (error) {
    reportFailure('解绑手机号失败 err=', error);
  }
};

/** What `startAuth` finishes with when the e-mail address is to go from the account. */
export const unbindEmail: Question['finish'] = async (proof, page) => {
  try {
    await getProfileRepository().unbindEmail(...proofTexts(proof));
    showUnbound({ email: undefined }, page);
  } catch (error) {
    reportFailure('解绑邮箱失败 err=', error);
  }
};

function showUnbound(change: { mobile: undefined } | { email: undefined }, page: ProvingPage): void {
  useInfoStore.getState().updateUserInfo(change);
  syncUserInfo();
  useToastStore.getState().showToast(localizationStrings.u_unbind_success);
  page.endFlow(successShownMs);
}
