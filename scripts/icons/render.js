import { mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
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

const note = `These pictures are drawn from scripts/icons/table.js, and git ignores all that lies here.
Put your own into scripts/icons/glyphs/, and name them in the \`glyph\` of their rows in that table.
`;

/** Draws the pictures that are missing, or older than this folder's files. New glyphs of libraries aren't noticed. */
export async function renderIcons() {
  const changed = Math.max(...filesBelow(here).map(file => statSync(file).mtimeMs));
  const wanted = pictures.filter(({ file }) => {
    const made = statSync(file, { throwIfNoEntry: false });
    return !made || made.mtimeMs < changed;
  });
  if (wanted.length === 0) return;

  console.log(`Drawing ${wanted.length} icons`);
  const { Resvg } = await import('@resvg/resvg-js');
  for (const { file, width, drawing } of wanted) {
    const options = {
      fitTo: { mode: /** @type {const} */ ('width'), value: width },
      font: { loadSystemFonts: false },
    };
    const image = new Resvg(drawing(), options).render().asPng();
    mkdirSync(dirname(file), { recursive: true });
    // Renamed once it is whole, since the set-up can be interrupted at any time.
    const unfinished = `${file}.${process.pid}`;
    writeFileSync(unfinished, image);
    await move(unfinished, file);
  }
  for (const folder of Object.keys(icons)) writeFileSync(join(root, folder, 'README.txt'), note);
}

/**
 * Renames a new file. On Windows, a virus scanner may hold it for a moment.
 *
 * @param {string} file
 * @param {string} to
 */
async function move(file, to, tries = 50) {
  try {
    renameSync(file, to);
  } catch (error) {
    if (tries === 1) throw error;
    await sleep(100);
    await move(file, to, tries - 1);
  }
}

/** @param {string} folder */
const filesBelow = folder =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile())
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
