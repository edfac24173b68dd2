/** Gradients that fill a page or a card. They have no edges that could be soft. */
const gradients = ['bg_app', 'memberBack', 'memberBackLong', 'menuServiceBack', 'profile_back'];

/** Finds pictures that are shown larger than they were drawn for, which blurs them on phones. */
export function softPictures({ body }: Document): string[] {
  return [...body.querySelectorAll<HTMLElement>('[data-picture]')].flatMap(shown => {
    const { picture = '', width, height } = shown.dataset;
    const growth = [shown.offsetWidth / Number(width), shown.offsetHeight / Number(height)];
    const fits = getComputedStyle(shown).backgroundSize === 'contain';
    const isSharp = Math[fits ? 'min' : 'max'](...growth) <= 1;
    if (isSharp || gradients.includes(picture)) return [];
    return [
      `${picture} is drawn for ${width} × ${height}, but shown at ${shown.offsetWidth} × ${shown.offsetHeight}`,
    ];
  });
}
