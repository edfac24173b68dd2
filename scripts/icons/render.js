import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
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

/** Draws all pictures of the table if any of them is missing, or older than the table and its glyphs. */
export async function renderIcons() {
  for (const folder of Object.keys(icons)) refuseForeign(join(root, folder));
  const changed = Math.max(...filesBelow(here).map(file => statSync(file).mtimeMs));
  const isCurrent = pictures.every(({ file }) => {
    const made = statSync(file, { throwIfNoEntry: false });
    return made && made.mtimeMs >= changed;
  });
  if (isCurrent) return;

  console.log(`Drawing ${pictures.length} icons`);
  const { Resvg } = await import('@resvg/resvg-js');
  const drawn = pictures.map(({ file, width, drawing }) => {
    const options = {
      fitTo: { mode: /** @type {const} */ ('width'), value: width },
      font: { loadSystemFonts: false },
    };
    return { file, image: new Resvg(drawing(), options).render().asPng() };
  });
  for (const folder of Object.keys(icons).map(name => join(root, name))) {
    const own = drawn.filter(({ file }) => file.startsWith(join(folder, '/')));
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    // Written before the pictures, so that they are known even if the drawing is interrupted.
    writeFileSync(join(folder, record), JSON.stringify(own.map(({ image }) => digest(image))));
    for (const { file, image } of own) {
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, image);
    }
  }
}

/** The file in each folder with the digests of the pictures that were drawn, as opposed to those put there by hand. */
const record = 'drawn.json';

/** @param {Buffer} image */
const digest = image => createHash('sha256').update(image).digest('base64');

/**
 * Throws an error if somebody has put a picture into the folder by hand: git ignores it, and drawing replaces it.
 *
 * @param {string} folder
 */
function refuseForeign(folder) {
  if (!existsSync(folder)) return;
  const list = join(folder, record);
  const drawn = new Set(existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')) : []);
  const foreign = filesBelow(folder).filter(file => file !== list && !drawn.has(digest(readFileSync(file))));
  if (foreign.length === 0) return;
  const names = foreign.map(file => relative(root, file)).join('\n  ');
  throw new Error(
    `These pictures would get lost, as scripts/icons/table.js doesn't draw them:\n  ${names}\n` +
      'Move them to scripts/icons/glyphs/, and name them in the `glyph` of their rows in that table.',
  );
}

/** What file managers leave in a folder that somebody looks at. */
const traces = /^(\..*|desktop\.ini|thumbs\.db)$/i;

/** @param {string} folder */
const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile() && !traces.test(entry.name))
    .map(entry => join(entry.parentPath, entry.name));

/**
 * The SVG text of a picture. It is 24 units wide, like the glyphs of the libraries.
 *
 * @param {Icon} icon
 * @param {string} colour
 * @param {string} [disc]
 */
function drawing({ glyph, size, height = size, zoom = 1 }, colour, disc) {
  // The opacity applies to the glyph as a whole. Otherwise, places where strokes cross would be darker.
  const opacity = Number.parseInt(colour.slice(7), 16) / 255;
  const offset = 12 - 12 * zoom;
  const tall = (24 * height) / size;
  const content = glyph.endsWith('.png')
    ? `<image width="24" height="${tall}" href="data:image/png;base64,${readFileSync(join(root, glyph), 'base64')}" />`
    : readFileSync(join(root, glyph), 'utf8');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 ${tall}">
    ${disc ? `<circle cx="12" cy="12" r="11" fill="${disc}" />` : ''}
    <g color="${colour.slice(0, 7)}" fill="currentColor" opacity="${opacity}"
      transform="translate(${offset} ${offset}) scale(${zoom})">
      ${content}
    </g>
  </svg>`;
}
