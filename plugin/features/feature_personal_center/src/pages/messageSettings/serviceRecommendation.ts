import { full } from '@norvane/sdk/src/composition/editions/full';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { cloudSetting } from '../../shell/cloudSetting';

/** The user's consent to events and promotions. */
export const serviceRecommendation = cloudSetting<boolean, boolean>({
  name: 'serviceRecommendation',
  fallback: false,
  // Who was never asked has no consent on record.
  read: async () => (await getUserAuthService(full).getCheckAppAgreement())?.recommendationAgree === true,
  write: isAgreed => getUserAuthService(full).setProductServiceRecommendation(isAgreed ? 'ACCEPT' : 'REJECT'),
  choose: (_, isAgreed) => isAgreed,
});
