import type { AppTheme } from '../theme/AppTheme';

/** Selectors and their styles. Later ones win: links are among the texts, and then turn blue. */
const looks = (colors: AppTheme['Colors']): [elements: string, style: Record<string, string>][] => {
  const { pageBackgroundColor, pageCellBack, mainBlue, mainWhiteColor } = colors;
  const { pageMainTextColor: color, pageMainLightTextColor: borderColor } = colors;
  return [
    ['body', { backgroundColor: pageBackgroundColor, color }],
    ['p, h1, h2, h3, h4, h5, h6, span, div, a', { color }],
    ['a', { color: mainBlue }],
    ['input, textarea', { backgroundColor: pageCellBack, color, borderColor }],
    ['button', { backgroundColor: mainBlue, color: mainWhiteColor }],
    ['table', { backgroundColor: pageCellBack, color }],
    ['table th, table td', { borderColor, color }],
    ['ul, ol', { color }],
    ['pre, code', { backgroundColor: pageCellBack, color }],
    // A document decides itself whether its quotes have their line at the left or where the text starts.
    ['blockquote', { color, borderLeftColor: mainBlue, borderInlineStartColor: mainBlue }],
  ];
};

/** A script that gives a document the colours of the app: at once, and again after the document's own scripts. */
export const paintScript = (colors: AppTheme['Colors']): string => `(() => {
  const looks = ${JSON.stringify(looks(colors))};
  const paint = () => {
    for (const [elements, style] of looks) {
      for (const element of document.querySelectorAll(elements)) Object.assign(element.style, style);
    }
  };
  const paintLater = () => setTimeout(paint, 100);
  paint();
  if (document.readyState === 'complete') paintLater();
  else addEventListener('load', paintLater);
})();
true;`;
