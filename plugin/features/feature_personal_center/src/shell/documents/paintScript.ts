import type { AppTheme } from '../theme/AppTheme';

/** What is painted how, in this order: links must end in blue, though they are texts, too. */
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
    // Where texts run from right to left, its line may stand at their start.
    ['blockquote', { color, borderLeftColor: mainBlue, borderInlineStartColor: mainBlue }],
  ];
};

/** Paints a document in the colours of the app: at once, and again when its own scripts have had their say. */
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
