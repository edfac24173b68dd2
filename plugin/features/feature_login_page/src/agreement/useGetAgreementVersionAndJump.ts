import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { agreementsOfSelectedCountry } from '../country/selectedDataCentre';
import { localizationStrings } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';
import { AgreementLinkType } from './AgreementLinkType';
import { getCompatibleUrl } from './getCompatibleUrl';

/** Opens the selected country's agreement that a link stands for. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return async function openAgreement(link: AgreementLinkType): Promise<void> {
    const { language } = useLanguageStore.getState();
    try {
      const { userAgreement, privacyProtocol } = await uiService.whileLoading(agreementsOfSelectedCountry);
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
