import { agreementsOfSelectedCountry } from '../country/selectedDataCentre';
import { localizationStrings } from '../shell/strings/localizationStrings';
import type { UIService } from '../shell/UIService';
import { useLoginAppStore } from '../shell/useLoginAppStore';
import { AgreementLinkType } from './AgreementLinkType';
import { getCompatibleUrl } from './getCompatibleUrl';

/** Opens the selected country's agreement that a link stands for. */
export function useGetAgreementVersionAndJump(uiService: UIService) {
  return async function openAgreement(link: AgreementLinkType): Promise<void> {
    const { language = 'en' } = useLoginAppStore.getState();
    try {
      const { userAgreement, privacyProtocol } = await uiService.whileLoading(agreementsOfSelectedCountry);
      const [agreement, title] =
        link === AgreementLinkType.UserAgreement
          ? [userAgreement, localizationStrings.user_agreement]
          : [privacyProtocol, localizationStrings.privacy_policy];
      const address = getCompatibleUrl(agreement?.langUrl, language);
      if (address) uiService.gotoAgreementPage(address, title);
    } catch (error) {
      uiService.showError(error);
    }
  };
}
