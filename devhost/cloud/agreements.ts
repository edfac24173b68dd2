/*
 * Names the legal and help documents of a country in several languages, and renders the page
 * behind each address. Requests go through the two endpoints, which pass a country and document
 * names to documentsIn and hand out the addresses that it builds. agreementPage later takes such
 * an address apart again, so the format in documentsIn and the pattern there must change together.
 * Addresses and pages draw on the same table of languages.
 */
import { type Endpoint, text } from './CloudRequest';
import { Refusal } from './Refusal';

/**
 * The titles of the documents in one language, and `text`, the body that all pages share. The keys
 * double as the document names in addresses.
 */
interface Words {
  user: string;
  privacy: string;
  improvement: string;
  collection: string;
  sharing: string;
  about: string;
  questions: string;
  models: string;
  text: string;
}

/**
 * The keys end up in `langUrl`, in file names and in the page's `lang` attribute. The pattern in
 * agreementPage admits a hyphen in them, as "zh-Hans" needs.
 */
const languages: Record<string, Words> = {
  en: {
    user: 'User Agreement',
    privacy: 'Privacy Policy',
    improvement: 'User Experience Improvement Plan',
    collection: 'Personal Information Collected',
    sharing: 'Information Shared with Third Parties',
    about: 'About Us',
    questions: 'Frequently Asked Questions',
    models: 'Supported Models',
    text: "This document stands in for the maker's. It binds nobody.",
  },
  'zh-Hans': {
    user: '用户协议',
    privacy: '隐私政策',
    improvement: '用户体验改进计划',
    collection: '个人信息收集清单',
    sharing: '第三方信息共享清单',
    about: '关于我们',
    questions: '常见问题',
    models: '支持的型号',
    text: '本文档仅用于演示，不具有任何法律效力。',
  },
  de: {
    user: 'Nutzungsvereinbarung',
    privacy: 'Datenschutzerklärung',
    improvement: 'Programm zur Verbesserung der Nutzererfahrung',
    collection: 'Erhobene personenbezogene Daten',
    sharing: 'An Dritte weitergegebene Daten',
    about: 'Über uns',
    questions: 'Häufige Fragen',
    models: 'Unterstützte Modelle',
    text: 'Dieses Dokument vertritt das des Herstellers und ist für niemanden verbindlich.',
  },
  ar: {
    user: 'اتفاقية المستخدم',
    privacy: 'سياسة الخصوصية',
    improvement: 'خطة تحسين تجربة المستخدم',
    collection: 'المعلومات الشخصية التي يتم جمعها',
    sharing: 'المعلومات المشتركة مع أطراف ثالثة',
    about: 'معلومات عنا',
    questions: 'الأسئلة الشائعة',
    models: 'الطرازات المدعومة',
    text: 'هذا المستند بديل عن مستند الشركة المصنّعة، ولا يُلزم أحدًا.',
  },
};

/**
 * "DE" gives "DE-1", from which countryOfVersion reads "DE" again. A dial code gives "49-1", in
 * which it finds no country.
 */
const versionFor = (country: string) => `${country}-1`;

/** The country to which a version of the agreements belongs. */
export const countryOfVersion = (version: string) => /^([A-Z]{2})-/.exec(version)?.[1];

/** A country's documents by name, each in several languages. */
const documentsIn = (files: string, country: string) => (name: keyof Words) => ({
  version: versionFor(country),
  langUrl: Object.fromEntries(
    Object.keys(languages).map(language => [
      language,
      `${files}/agreements/${name}/${country}/${language}.html`,
    ]),
  ),
});

export const agreements: Endpoint = ({ fields, files }) => {
  // The comparison with "CN" below relies on capitals, so "cn" must be converted first.
  const country = text(fields.country).toUpperCase();
  if (!/^[A-Z]{2}$/.test(country)) throw new Refusal(2009, 'Unknown country');
  const document = documentsIn(files, country);
  // Spreading `false` adds nothing, so the last two lists are there for China alone.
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

/** The kinds of documents. Requests name them by their position here, from 1. */
const kinds: (keyof Words)[] = ['about', 'user', 'privacy', 'questions', 'models'];

/** A document of the app. The dial code tells for which country. */
export const appHtml: Endpoint = ({ fields, files }) => {
  // Type "1" picks "about" and "5" picks "models". "0", "6" and text that isn't a number find no
  // entry and are refused.
  const kind = kinds[Number(fields.type) - 1];
  if (!kind) throw new Refusal(1002, 'Unknown kind of document');
  return documentsIn(files, text(fields.countrycode))(kind);
};

/** The page at the address of a document. */
export function agreementPage(place: string): string | undefined {
  // The country goes into the HTML unescaped, so the pattern must keep excluding quotes and angle
  // brackets.
  const [, name, country = '', language = ''] =
    /^files\/agreements\/(\w+)\/(\w*)\/([\w-]+)\.html$/.exec(place) ?? [];
  const words = languages[language];
  const title = words?.[name as keyof Words];
  if (!words || !title) return undefined;
  // From ".../agreements/user/DE/de.html", "../../" leads to ".../agreements/", so a link changes
  // the document but keeps country and language.
  const links = kinds
    .filter(kind => kind !== name)
    .map(kind => `<li><a href="../../${kind}/${country}/${language}.html">${words[kind]}</a></li>`);
  return `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
  body { margin: 20px; font: 16px/1.6 system-ui }
  h1 { font-size: 22px; hyphens: auto }
  blockquote { margin: 0; padding-inline-start: 12px; border-inline-start: 3px solid }
</style>
<h1>${title}</h1><p>${versionFor(country)}</p>
<blockquote>${words.text}</blockquote>
<ul>${links.join('')}</ul>
</html>`;
}
