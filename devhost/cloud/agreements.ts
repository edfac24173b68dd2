import { type Endpoint, text } from './CloudRequest';

const languages = ['en', 'zh-Hans', 'de', 'ar'];

/** A country's agreements, each with a document in several languages. */
export const agreements: Endpoint = ({ fields, files }) => {
  const country = text(fields.country);
  const document = (name: string) => ({
    version: `${country}-1`,
    langUrl: Object.fromEntries(
      languages.map(language => [language, `${files}/agreements/${name}/${country}/${language}.html`]),
    ),
  });
  return {
    userAgreement: document('user'),
    privacyProtocol: document('privacy'),
    improvementPlan: document('improvement'),
    ...(country === 'CN' && {
      personalInfoCol: document('collection'),
      thirdPartyInfoShare: document('sharing'),
    }),
  };
};
