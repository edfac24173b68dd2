import { cloudOf } from '@norvane/devhost/cloudOf';
import { parameters } from '@norvane/devhost/parameters';
import { draw } from '@norvane/devhost/testing/draw';
import { type ReactNode, useEffect } from 'react';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { DarkModeStoreProvider } from '../common/DarkModeStore';
import { colorsLight } from '../common/palettes';
import { online } from '../limits/limits';
import { hurry } from '../testing/hurry';
import { CaptchaHosts } from './CaptchaHosts';
import type { AFSCallback } from './CaptchaResult';
import { GFS } from './recaptcha/GFS';
import { AFS } from './slider/AFS';
import { useCaptcha } from './useCaptcha';

const slider = '/captcha-frontend/aliyunCaptcha/AliyunCaptcha.js';
const recaptcha = '/recaptcha/enterprise.js';
const tokenless = 'grecaptcha = { enterprise: { ready: go => go(), execute: async () => null } }';
const { setTimeout } = window;

afterEach(() => {
  window.setTimeout = setTimeout;
});

const plugin = (page?: ReactNode) => (
  <DarkModeStoreProvider initialDarkMode={false}>
    <CaptchaHosts title="Verify" errorText="Try again" cancelButton="Cancel" colors={colorsLight} />
    {page}
  </DarkModeStoreProvider>
);
const mount = () => draw(plugin());

/** Shows a captcha and waits for its first outcome. */
async function run(show: (done: AFSCallback) => void, meanwhile?: () => Promise<void>) {
  mount();
  const done = vi.fn<AFSCallback>();
  show(done);
  await meanwhile?.();
  await expect.poll(() => done.mock.calls.length).toBe(1);
  return done.mock.calls[0];
}

const captchaPage = () => document.querySelector<HTMLIFrameElement>('iframe[title="Web page"]');

const showSlider = (done: AFSCallback) => AFS.show('cn,prefix,scene', done);
/** Browsers combine simultaneous requests for one address. A site key of its own gives each test its own request. */
const showRecaptcha = (done: AFSCallback) => GFS.show(crypto.randomUUID(), '', 'login', done);

test.each<[string, string, object, (done: AFSCallback) => void, number]>([
  ['a slider whose script is missing', slider, { status: 404 }, showSlider, 100],
  ['an invisible captcha whose script is missing', recaptcha, { status: 404 }, showRecaptcha, 101],
  ['an invisible captcha without token', recaptcha, { answer: tokenless }, showRecaptcha, 101],
  ['a slider whose script hangs', slider, { delay: 2000 }, showSlider, 100],
  ['an invisible captcha whose script hangs', recaptcha, { delay: 2000 }, showRecaptcha, 101],
])('%s ends with an error and a free screen', async (_, path, answer, show, code) => {
  if ('delay' in answer) hurry(window, online);
  const cloud = cloudOf(parameters.world);
  await cloud.answer({ path, ...answer });
  // The dialog may give up before its page has requested the script. The delay would then hit the next test's request.
  onTestFinished(() => cloud.release(path));
  expect(await run(show)).toEqual([false, null, expect.objectContaining({ code })]);
  await expect.poll(() => captchaPage()).toBeNull();
});

test('a slider that fails says so on top, whatever it posts, and can be solved yet', async () => {
  mount();
  const passed: boolean[] = [];
  showSlider(isPassed => passed.push(isPassed));
  const slide = () => captchaPage()?.contentDocument?.querySelector('input');
  await expect.poll(slide).toBeTruthy();
  for (const text of ['no JSON', 'null', '{"name":"AFS_SUCCESS"}']) {
    captchaPage()?.contentWindow?.ReactNativeWebView?.postMessage(text);
  }
  await expect.poll(() => passed).toEqual([false, false, false]);
  await expect.element(page.getByText('Try again')).toBeVisible();
  const knob = slide();
  if (knob) knob.value = '100';
  knob?.dispatchEvent(new Event('input'));
  await expect.poll(() => passed.at(-1)).toBe(true);
  expect(captchaPage()).toBeNull();
});

test.each([showSlider, showRecaptcha])('the back key leaves a captcha', async show => {
  // The invisible captcha would pass before the back key is pressed.
  const cloud = cloudOf(parameters.world);
  if (show === showRecaptcha) await cloud.answer({ path: recaptcha, delay: 60_000 });
  onTestFinished(() => cloud.release(recaptcha));
  const back = async () => {
    await expect.poll(captchaPage).toBeTruthy();
    window.host.back();
  };
  expect(await run(show, back)).toEqual([false, null, null]);
  expect(window.host.closed).toBe(false);
});

test.each([showSlider, showRecaptcha])(
  'a captcha that is open when its plug-in ends is cancelled',
  async show => {
    const { redraw } = mount();
    const done = vi.fn<AFSCallback>();
    show(done);
    redraw(null);
    mount();
    expect(done.mock.calls).toEqual([[false, null, null]]);
    expect(captchaPage()).toBeNull();
  },
);

test.each([showSlider, showRecaptcha])(
  'a former start that ends late leaves the captcha of the next one alone',
  async show => {
    const cloud = cloudOf(parameters.world);
    await cloud.answer({ path: recaptcha, delay: 60_000, times: 9 });
    onTestFinished(() => cloud.release(recaptcha));
    const former = mount();
    mount();
    const done = vi.fn<AFSCallback>();
    show(done);
    former.redraw(null);
    await expect.poll(captchaPage).toBeTruthy();
    expect(done.mock.calls).toEqual([]);
    // Another one can be shown, which takes its place.
    show(() => {});
    expect(done.mock.calls).toEqual([[false, null, null]]);
    expect(captchaPage()).toBeTruthy();
  },
);

function AskingPage({ done }: { done: AFSCallback }) {
  const captcha = useCaptcha();
  useEffect(() => void captcha({ abbr: 'CN' }, done), [captcha, done]);
  return null;
}

test('an open captcha goes with the page that asked for it, and with no other', async () => {
  const done = vi.fn<AFSCallback>();
  const { redraw } = draw(plugin(<AskingPage done={done} />));
  await expect.poll(captchaPage).toBeTruthy();
  redraw(plugin());
  await expect.poll(captchaPage).toBeNull();
  expect(done.mock.calls).toEqual([[false, null, null]]);

  redraw(plugin(<AskingPage done={done} />));
  await expect.poll(captchaPage).toBeTruthy();
  showSlider(() => {});
  redraw(plugin());
  expect(captchaPage()).toBeTruthy();
});
