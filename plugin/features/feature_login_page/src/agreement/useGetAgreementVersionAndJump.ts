import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { localizationStrings } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';
import { useLoginStore } from '../shell/useLoginStore';
import { AgreementLinkType } from './AgreementLinkType';
import { getCompatibleUrl } from './getCompatibleUrl';

/** Opens the selected country's agreement that a link stands for. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return async function openAgreement(link: AgreementLinkType): Promise<void> {
    const { language } = useLanguageStore.getState();
    const { abbr } = useLoginStore.getState().region;
    try {
      const { userAgreement, privacyProtocol } = await uiService.whileLoading(() =>
        getAgreementRepository().getAgreementInfoByCountry(abbr),
      );
      const [agreement, pageTitle] =
        link === AgreementLinkType.UserAgreement
          ? [userAgreement, localizationStrings.user_agreement]
          : [privacyProtocol, localizationStrings.privacy_policy];
      const pageUrl = getCompatibleUrl(agreement?.langUrl, language);
      if (pageUrl) uiService.gotoAgreementPage({ pageUrl, pageTitle });
    } catch (error) {
      uiService.showError(error);
    }
  };
}
