import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { showToast } from '../overlays/showToast';
import { localizationStrings } from '../strings/localizationStrings';
import { syncUserInfo } from '../user/syncUserInfo';
import { useInfoStore } from '../user/useInfoStore';
import { proofTexts } from './proofTexts';
import type { Question } from './Question';

const successShownMs = 2000;

const unbinding =
  (kind: 'mobile' | 'email'): Question['finish'] =>
  async (proof, page) => {
    const repository = getProfileRepository();
    if (kind === 'mobile') await repository.unbindMobile(...proofTexts(proof));
    else await repository.unbindEmail(...proofTexts(proof));
    useInfoStore.getState().updateUserInfo({ [kind]: undefined });
    syncUserInfo();
    showToast(localizationStrings.u_unbind_success);
    page.endFlow(successShownMs);
  };

/** What `startAuth` finishes with when the phone number, or the e-mail address, is to go from the account. */
export const unbindMobile = unbinding('mobile');
export const unbindEmail = unbinding('email');
