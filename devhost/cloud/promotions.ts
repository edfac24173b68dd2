import { drawAppliance } from './drawAppliance';

interface Promotion {
  title: string;
  text: string;
  /** The appliance in its picture. */
  kind: string;
}

export const promotions = {
  cleaning: { title: 'Spring cleaning', text: 'Brushes and filters at half price.', kind: 'vacuum' },
  garden: { title: 'Your lawn is waiting', text: 'Blades for the whole season.', kind: 'mower' },
  survey: { title: 'Five questions', text: 'Tell us how you like the app.', kind: 'washer' },
} satisfies Record<string, Promotion>;

export type PromotionName = keyof typeof promotions;

export const pictureOf = (files: string, name: PromotionName) => `${files}/promotions/${name}.svg`;
export const pageOf = (files: string, name: PromotionName) => `${files}/promotions/${name}.html`;

function promotionAt(place: string, form: string): Promotion | undefined {
  const [, name = '', extension] = /^files\/promotions\/(\w+)\.(\w+)$/.exec(place) ?? [];
  return extension === form ? (promotions as Record<string, Promotion>)[name] : undefined;
}

/** The picture at the address of a promotion. */
export function promotionPicture(place: string): string | undefined {
  const promotion = promotionAt(place, 'svg');
  return promotion && draw(promotion);
}

/** The page at the address of a promotion. */
export function promotionPage(place: string): string | undefined {
  const promotion = promotionAt(place, 'html');
  return (
    promotion &&
    `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${promotion.title}</title>
<style>body { margin: 0; font: 16px/1.5 system-ui } svg { width: 100%; height: auto } p { margin: 20px }</style>
${draw(promotion)}<p>${promotion.text} This page stands in for the maker's.</p></html>`
  );
}

function draw({ title, text, kind }: Promotion): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="686" height="320" viewBox="0 0 343 160">
<defs><linearGradient id="sky"><stop stop-color="#dfeaff"/><stop offset="1" stop-color="#9dbdf5"/></linearGradient></defs>
<rect width="343" height="160" fill="url(#sky)"/>
<g fill="#1b2330" font-family="system-ui"><text x="20" y="76" font-size="16" font-weight="600">${title}</text>
<text x="20" y="98" font-size="11">${text}</text></g>
<g transform="translate(215 24) scale(.46)">${drawAppliance(kind, '#ffffff')}</g></svg>`;
}
