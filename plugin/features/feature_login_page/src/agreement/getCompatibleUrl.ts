/** The address of a document in this language, else in English, in simplified Chinese or in any other. */
export function getCompatibleUrl(addresses: Record<string, string> | undefined, language: string): string {
  if (!addresses) return '';
  const candidates = [language, 'en', 'zh-Hans', ...Object.keys(addresses)];
  return candidates.map(code => addresses[code]).find(Boolean) ?? '';
}
