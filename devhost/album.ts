/*
 * Lets the user choose one of six drawn pictures and returns a path instead of the picture itself.
 * `pickPicture` draws them all, puts them on buttons in a dialog that `coverPlugin` receives, and
 * waits for a single promise, which is settled by a picture, by Cancel or by the callback passed
 * to `coverPlugin`. The chosen picture is stored in the shared `files` under the returned path.
 */
import { coverPlugin } from './coverPlugin';
import { files } from './files';
import { insets } from './insets';

const look = new CSSStyleSheet();
// The grid depends on `[open]`, because on `.album` alone it would override the browser's rule
// that hides a closed dialog.
look.replaceSync(`
  .album { box-sizing: border-box; width: 100%; max-width: none; height: 100%; max-height: none; border: 0;
    padding: ${insets.top + 24}px 16px 24px; background: light-dark(#fff, #131417); color: light-dark(#1c1c1e, #f2f2f7);
    font: 15px/1.45 system-ui; }
  .album[open] { display: grid; grid-template-columns: repeat(3, 1fr); align-content: start; gap: 8px; }
  .album h1, .album .cancel { grid-column: 1 / -1; }
  .album h1 { margin: 0 0 8px; font-size: 20px; }
  .album button { min-height: 48px; padding: 0; border: 0; border-radius: 10px; overflow: hidden; background: none;
    color: light-dark(#0a66d8, #6cb0ff); font: 600 16px system-ui; cursor: pointer; }
  .album img { display: block; width: 100%; aspect-ratio: 1; object-fit: cover; }
`);
document.adoptedStyleSheets.push(look);

/** Draws a hill under the sun, in different colours for each number. */
async function draw(number: number): Promise<Blob> {
  const canvas = new OffscreenCanvas(600, 800);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The album is closed');
  // Numbers 1 to 6 give hues from 60 to 360, evenly spread around the colour circle.
  const hue = number * 60;
  const fill = (lightness: number, turn = 0) => {
    context.fillStyle = `hsl(${hue + turn} 65% ${lightness}%)`;
    context.fill();
  };
  context.rect(0, 0, 600, 800);
  fill(78);
  // Without a new path, the next `fill` would paint the whole background again.
  context.beginPath();
  // An end angle of 7 is more than a full turn of about 6.28, so the circle closes.
  context.arc(400, 280, 70, 0, 7);
  fill(92, 40);
  context.beginPath();
  // The centre lies on the lower edge, so only the upper half shows, up to 340 pixels high.
  context.ellipse(200, 800, 480, 340, 0, 0, 7);
  fill(42, -30);
  return canvas.convertToBlob({ type: 'image/jpeg' });
}

/** Shows the album and returns the path of the chosen picture. Undefined when none was chosen. */
export async function pickPicture(): Promise<string | undefined> {
  const page = document.createElement('dialog');
  page.className = 'album';
  page.ariaLabel = 'Album';
  const title = document.createElement('h1');
  title.textContent = 'Choose a picture';
  const cancel = document.createElement('button');
  cancel.className = 'cancel';
  cancel.textContent = 'Cancel';

  const pictures = await Promise.all([1, 2, 3, 4, 5, 6].map(draw));
  const addresses = pictures.map(picture => URL.createObjectURL(picture));
  const buttons = addresses.map((address, index) => {
    const image = new Image();
    image.src = address;
    image.alt = `Picture ${index + 1}`;
    const button = document.createElement('button');
    button.append(image);
    return button;
  });
  page.append(title, ...buttons, cancel);

  // Only the first `resolve` counts, so closing the page after a choice can't undo it.
  const { promise, resolve } = Promise.withResolvers<number | undefined>();
  const close = coverPlugin(page, () => resolve(undefined));
  cancel.onclick = () => resolve(undefined);
  for (const [index, button] of buttons.entries()) button.onclick = () => resolve(index);
  const picked = await promise;
  close();
  for (const address of addresses) URL.revokeObjectURL(address);

  // Compares with `undefined`, since 0 is the index of the first picture, whose path is
  // `/album/1.jpg`.
  const picture = picked === undefined ? undefined : pictures[picked];
  if (!picture) return undefined;
  const path = `/album/${Number(picked) + 1}.jpg`;
  files.set(path, picture);
  return path;
}

/** The same for device plug-ins, which expect a list. */
export async function pickMedia(): Promise<string[]> {
  const path = await pickPicture();
  return path ? [path] : [];
}
