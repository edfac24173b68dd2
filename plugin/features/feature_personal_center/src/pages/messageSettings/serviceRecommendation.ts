import { full } from '@norvane/sdk/src/composition/editions/full';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { cloudSetting } from './cloudSetting';
import { messageSetStore } from './messageSetStore';

/** The user's consent to events and promotions. */
export const serviceRecommendation = cloudSetting<boolean, boolean>({
  start: false,
  async read() {
    const agreements = await getUserAuthService(full).getCheckAppAgreement();
    if (typeof agreements?.recommendationAgree !== 'boolean') throw lostConnection();
    return agreements.recommendationAgree;
  },
  write: isAgreed => getUserAuthService(full).setProductServiceRecommendation(isAgreed ? 'ACCEPT' : 'REJECT'),
  choose: (_, isAgreed) => isAgreed,
  show: serviceRecommendSwitch => messageSetStore.setState({ serviceRecommendSwitch }),
});
