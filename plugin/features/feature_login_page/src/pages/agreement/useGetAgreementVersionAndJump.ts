import { getAgreementRepository } from '@norvane/sdk/src/composition/getters';
import { useCallback } from 'react';
import type { UIService } from '../../app/UIService';
import { useLoginAppStore } from '../../app/useLoginAppStore';
import { localizationStrings } from '../../strings/localizationStrings';
import { AgreementLinkType } from './AgreementLinkType';
import { getCompatibleUrl } from './getCompatibleUrl';

/** Opens the current country's agreement that a link stands for. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return useCallback(
    async (link: AgreementLinkType): Promise<void> => {
      const { language = 'en' } = useLoginAppStore.getState();
      uiService.showLoading();
      try {
        const { userAgreement, privacyProtocol } = await getAgreementRepository().getAgreementInfo();
        uiService.hideLoading();
        const [agreement, title] =
          link === AgreementLinkType.UserAgreement
            ? [userAgreement, localizationStrings.user_agreement]
            : [privacyProtocol, localizationStrings.privacy_policy];
        const address = getCompatibleUrl(agreement?.langUrl, language);
        if (address) uiService.gotoAgreementPage(address, title);
      } catch (error) {
        uiService.hideLoading();
        uiService.showError(error);
      }
    },
    [uiService],
  );
}
