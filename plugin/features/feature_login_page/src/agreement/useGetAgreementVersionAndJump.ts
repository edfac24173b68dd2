import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import type { AgreementTitle } from '../shell/PageName';
import type { UIService } from '../shell/UIService';
import { useLoginStore } from '../shell/useLoginStore';

/** Opens the agreement behind a link, in the version of the selected country. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return async function openAgreement(pageTitle: AgreementTitle): Promise<void> {
    const { abbr } = useLoginStore.getState().region;
    try {
      const { userAgreement, privacyProtocol } = await uiService.whileLoading(() =>
        getAgreementRepository().getAgreementInfoByCountry(abbr),
      );
      const agreement = pageTitle === 'user_agreement' ? userAgreement : privacyProtocol;
      const pageUrls = agreement?.langUrl ?? {};
      if (Object.values(pageUrls).some(Boolean)) uiService.goTo('Agreement', { pageUrls, pageTitle });
    } catch (error) {
      uiService.showError(error);
    }
  };
}
