import { expect, onTestFinished, test } from 'vitest';

/** The page of a new phone, with what was chosen on it before. */
async function openPage(chosen: Record<string, string> = {}) {
  const world = crypto.randomUUID();
  sessionStorage.setItem('phone', String(new URLSearchParams({ world, country: 'US', ...chosen })));
  const frame = document.createElement('iframe');
  frame.src = '/';
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve, { once: true }));
  document.body.append(frame);
  onTestFinished(() => {
    frame.remove();
    sessionStorage.removeItem('phone');
  });
  await loaded;
  const find = <Found extends HTMLElement>(selector: string) => {
    const found = frame.contentDocument?.querySelector<Found>(selector);
    if (!found) throw new Error(`The page has no ${selector}`);
    return found;
  };
  const plugin = () => find<HTMLIFrameElement>('iframe').contentWindow;
  const text = () => plugin()?.document.body?.textContent;
  await expect.poll(text).toContain('Welcome to');
  return {
    ...{ find, plugin, text },
    isShown: (selector: string) => expect.poll(() => !find(selector).hidden),
    choose(name: string, value: string) {
      const field = find<HTMLSelectElement>(`[name=${name}]`);
      field.value = value;
      field.dispatchEvent(new Event('change', { bubbles: true }));
    },
  };
}

test('the phone page steers an open plug-in, and is back at its home screen when that closes', async () => {
  const { find, text, isShown, choose } = await openPage();
  choose('language', 'de');
  await expect.poll(text).toContain('Willkommen');
  await isShown('.home').toBe(false);
  find('#back').click();
  await isShown('.home').toBe(true);
  find('.home button').click();
  await isShown('.home').toBe(false);
  await expect.poll(text).toContain('Willkommen');
  choose('signedIn', '1003');
  await expect.poll(() => find('.home').textContent).toContain('Sam is signed in');
});

test('a page of the phone app covers the plug-in until somebody goes back, and the tab bar follows', async () => {
  const { find, plugin, isShown } = await openPage({ scene: 'sceneDiscover' });
  const call = (method: string, ...args: unknown[]) =>
    plugin()?.host.calls.push({ module: 'Any', method, args });
  await isShown('.tabs').toBe(true);
  call('jumpToNativePage', { url: 'norvaneApp://Profile' });
  await isShown('.hostPage').toBe(true);
  expect(find('.hostPage').textContent).toContain('norvaneApp://Profile');
  await isShown('.tabs').toBe(false);

  find('#back').click();
  await isShown('.hostPage').toBe(false);
  await isShown('.tabs').toBe(true);
  call('hideTabbar');
  await isShown('.tabs').toBe(false);
});
