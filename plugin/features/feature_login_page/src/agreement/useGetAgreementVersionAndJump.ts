import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import type { UIService } from '../shell/UIService';
import { useLoginStore } from '../shell/useLoginStore';
import { AgreementLinkType } from './AgreementLinkType';

/** Opens the agreement behind a link, in the version of the selected country. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return async function openAgreement(link: AgreementLinkType): Promise<void> {
    const { abbr } = useLoginStore.getState().region;
    try {
      const { userAgreement, privacyProtocol } = await uiService.whileLoading(() =>
        getAgreementRepository().getAgreementInfoByCountry(abbr),
      );
      const [agreement, pageTitle] =
        link === AgreementLinkType.UserAgreement
          ? ([userAgreement, 'user_agreement'] as const)
          : ([privacyProtocol, 'privacy_policy'] as const);
      const pageUrls = agreement?.langUrl ?? {};
      if (Object.values(pageUrls).some(Boolean)) uiService.gotoAgreementPage({ pageUrls, pageTitle });
    } catch (error) {
      uiService.showError(error);
    }
  };
}
