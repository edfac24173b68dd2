import { languageWithTexts } from '@norvane/sdk/src/strings/languageWithTexts';

/** A document's address in the language, else in English, else in simplified Chinese, else in any. */
export function getCompatibleUrl(addresses: Record<string, string> | undefined, language: string): string {
  if (!addresses) return '';
  const candidates = [languageWithTexts(language, addresses), 'en', 'zh-Hans', ...Object.keys(addresses)];
  return candidates.map(code => addresses[code]).find(Boolean) ?? '';
}
