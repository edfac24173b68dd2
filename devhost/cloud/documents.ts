/** What the file server keeps, by path. */
export function documentAt(path: string): { type: string; body: string | Buffer } | undefined {
  const [, name, country, language] = /^\/agreements\/(\w+)\/(\w*)\/([\w-]+)\.html$/.exec(path) ?? [];
  if (name) return { type: 'text/html; charset=utf-8', body: agreement(name, country, language) };
  return documents[path];
}

const titles: Record<string, Record<string, string>> = {
  en: { user: 'User Agreement', privacy: 'Privacy Policy' },
  'zh-Hans': { user: '用户协议', privacy: '隐私政策' },
  de: { user: 'Nutzungsvereinbarung', privacy: 'Datenschutzrichtlinie' },
  ar: { user: 'اتفاقية المستخدم', privacy: 'سياسة الخصوصية' },
};

function agreement(name: string, country = '', language = 'en'): string {
  const title = titles[language]?.[name] ?? name;
  return `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<h1>${title}</h1><p>${country}</p>
<p>This document stands in for the maker's. It binds nobody.</p>
</html>`;
}

const css = (background: string, colour: string) => ({
  type: 'text/css',
  body: `html { background: ${background}; color: ${colour}; font: 16px/1.6 system-ui; } body { margin: 24px; }`,
});

const grey =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mM4c+bMfwAHcwNVhfbZSwAAAABJRU5ErkJggg==';

const documents: Record<string, { type: string; body: string | Buffer }> = {
  '/AppSupport/css/light.css': css('#ffffff', '#1c1c1e'),
  '/AppSupport/css/dark.css': css('#1c1c1e', '#ebebf5'),
  '/avatar.png': { type: 'image/png', body: Buffer.from(grey, 'base64') },
};
