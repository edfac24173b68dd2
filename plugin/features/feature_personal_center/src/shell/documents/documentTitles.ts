import type { TextKey } from '../strings/localizationStrings';

/** The maker's web documents, each under the name that the cloud gives it. */
export type DocumentName =
  | 'userAgreement'
  | 'privacyProtocol'
  | 'personalInfoCol'
  | 'thirdPartyInfoShare'
  | 'improvementPlan'
  | 'aboutUs';

export const documentTitles: Record<DocumentName, TextKey> = {
  userAgreement: 'qx_sign_in_agreement_title_agreement',
  privacyProtocol: 'qx_sign_in_agreement_title_privacy',
  personalInfoCol: 'personalInfoCol',
  thirdPartyInfoShare: 'thirdPartyInfoShare',
  improvementPlan: 'qx_user_experience_plan',
  aboutUs: 'me_menu_about_us_about_norvane',
};
