import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { icons } from './table.js';

/** @import { Icon } from './table.js' */

const here = dirname(fileURLToPath(import.meta.url));
const root = join(here, '../..');

const pictures = Object.entries(icons).flatMap(([folder, rows]) =>
  Object.entries(rows).flatMap(([name, icon]) =>
    Object.entries(icon.colour).flatMap(([appearance, colour]) =>
      [1, 2, 3].map(density => ({
        file: join(root, folder, appearance, `${name}${density === 1 ? '' : `@${density}x`}.png`),
        width: icon.size * density,
        drawing: () => drawing(icon, colour, icon.disc?.[appearance]),
      })),
    ),
  ),
);

/** Draws every picture of the table anew when one is missing or older than the table and its glyphs. */
export async function renderIcons() {
  const changed = Math.max(...filesBelow(here).map(file => statSync(file).mtimeMs));
  const isCurrent = pictures.every(({ file }) => {
    const made = statSync(file, { throwIfNoEntry: false });
    return made && made.mtimeMs >= changed;
  });
  if (isCurrent) return;

  console.log(`Drawing ${pictures.length} icons`);
  const { Resvg } = await import('@resvg/resvg-js');
  for (const { file, width, drawing } of pictures) {
    const image = new Resvg(drawing(), {
      fitTo: { mode: 'width', value: width },
      font: { loadSystemFonts: false },
    });
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, image.render().asPng());
  }
  // A picture without a row would be missed only on other machines.
  const drawn = new Set(pictures.map(({ file }) => file));
  for (const folder of Object.keys(icons)) {
    for (const file of filesBelow(join(root, folder))) if (!drawn.has(file)) rmSync(file, { force: true });
  }
}

/** @param {string} folder */
const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

/**
 * The picture is 24 units wide, as the libraries draw their glyphs.
 *
 * @param {Icon} icon
 * @param {string} colour
 * @param {string} [disc]
 */
function drawing({ glyph, size, height = size, zoom = 1 }, colour, disc) {
  // The opacity is the whole glyph's, so that strokes don't show where they cross.
  const opacity = Number.parseInt(colour.slice(7), 16) / 255;
  const offset = 12 - 12 * zoom;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 ${(24 * height) / size}">
    ${disc ? `<circle cx="12" cy="12" r="11" fill="${disc}" />` : ''}
    <g color="${colour.slice(0, 7)}" fill="currentColor" opacity="${opacity}"
      transform="translate(${offset} ${offset}) scale(${zoom})">
      ${readFileSync(join(root, glyph), 'utf8')}
    </g>
  </svg>`;
}
