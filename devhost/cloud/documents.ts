/*
 * Answers requests for static files by asking one source after another: generated HTML pages, then
 * SVG pictures, then uploads, then a fixed table of styles, scripts and one image. A source that
 * doesn't know the place gives undefined, which passes control to the next, and a 404 document
 * ends the chain.
 */
import { agreementPage } from './agreements';
import type { CloudRequest } from './CloudRequest';
import { invisibleCaptcha, sliderCaptcha } from './captchaScripts';
import { appliancePicture } from './catalogue';
import { promotionPage, promotionPicture } from './promotions';
import { tutorialPage } from './tutorialPage';
import { uploadAt } from './Upload';

interface CloudDocument {
  status?: number;
  type: string;
  body: string | Buffer;
}

/** Files that are served unchanged: those of the file server, and the scripts of the captcha vendors. */
export function documentAt({ world, api, path, fields }: CloudRequest): CloudDocument {
  // The two parts are joined without a separator, since the path brings its own slash: "files" and
  // "/avatar.png" give the key "files/avatar.png".
  const place = `${api}${path}`;
  return (
    html(agreementPage(place) ?? promotionPage(place) ?? tutorialPage(place, fields)) ??
    svg(appliancePicture(place) ?? promotionPicture(place)) ??
    uploadAt(place, world) ??
    documents[place] ?? { status: 404, type: 'text/plain', body: 'Not found' }
  );
}

/**
 * Passes undefined on instead of wrapping it, because documentAt relies on that to try its next
 * source. An empty string still becomes a document.
 */
const text =
  (type: string) =>
  (body?: string): CloudDocument | undefined =>
    body === undefined ? undefined : { type: `${type}; charset=utf-8`, body };
const html = text('text/html');
const svg = text('image/svg+xml');

const css = (background: string, colour: string): CloudDocument => ({
  type: 'text/css',
  body: `html { background: ${background}; color: ${colour}; font: 16px/1.6 system-ui; }
    body { margin: 24px; }
    a { color: inherit; }
    h1 { font-size: 22px; hyphens: auto; }`,
});

const script = (body: string): CloudDocument => ({ type: 'text/javascript; charset=utf-8', body });

/** A picture of one grey pixel. */
const avatar =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mM4c+bMfwAHcwNVhfbZSwAAAABJRU5ErkJggg==';

const documents: Record<string, CloudDocument> = {
  'files/AppSupport/css/light.css': css('#ffffff', '#1c1c1e'),
  'files/AppSupport/css/dark.css': css('#1c1c1e', '#ebebf5'),
  'files/avatar.png': { type: 'image/png', body: Buffer.from(avatar, 'base64') },
  '/captcha-frontend/aliyunCaptcha/AliyunCaptcha.js': script(sliderCaptcha),
  '/recaptcha/enterprise.js': script(invisibleCaptcha),
};
