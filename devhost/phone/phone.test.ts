import { expect, onTestFinished, test } from 'vitest';
import { memoryOf } from '../memory';

/** Opens the phone page with a new world and these settings. */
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
  await expect.poll(text).toBeTruthy();
  return {
    find,
    plugin,
    text,
    phone: memoryOf(world),
    isShown: (selector: string) => expect.poll(() => !find(selector).hidden),
    choose(name: string, value: string) {
      const field = find<HTMLSelectElement>(`[name=${name}]`);
      field.value = value;
      field.dispatchEvent(new Event('change', { bubbles: true }));
    },
  };
}

test('the phone page steers an open plug-in, and is back at its home screen when that closes', async () => {
  const { find, plugin, text, isShown, choose } = await openPage();
  choose('language', 'de');
  await expect.poll(text).toContain('Willkommen');
  expect(find('iframe').ownerDocument.defaultView?.host).toBe(plugin()?.host);
  await isShown('.home').toBe(false);
  find('#back').click();
  await isShown('.home').toBe(true);
  find('.home button').click();
  await isShown('.home').toBe(false);
  await expect.poll(text).toContain('Willkommen');
  choose('signedIn', '1003');
  await expect.poll(() => find('.home').textContent).toContain('Sam is signed in');
});

test('a plug-in fills the screen, and its content keeps clear of the bar above it', async () => {
  const { find, plugin } = await openPage({ component: 'Gallery' });
  const bar = find('header').getBoundingClientRect();
  expect(find('iframe').getBoundingClientRect().top).toBe(bar.top);
  const heading = () => plugin()?.document.querySelector('h1')?.getBoundingClientRect().top;
  await expect.poll(heading).toBeGreaterThan(bar.height);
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

test('the personal center stands in a tab with a red dot, and hears when it is looked at', async () => {
  const { find, plugin, isShown, choose, phone } = await openPage({ component: 'ProfilePage' });
  await isShown('.tabs').toBe(true);
  await expect.poll(() => plugin()?.host?.calls.length).toBeTruthy();
  const before = plugin()?.host;
  choose('signedIn', '1000');
  // The plug-in is opened again for another user.
  await expect.poll(() => plugin()?.host !== before && plugin()?.host?.calls.length).toBeTruthy();
  // The plug-in finds out that the user has new messages.
  await isShown('.tabs i').toBe(true);
  phone.set('redDot', false);
  await isShown('.tabs i').toBe(false);

  const heard: string[] = [];
  const { host } = plugin() as Window;
  host.emit = event => void heard.push(event.replace('QXProfilePluginView', ''));
  const [home, me] = find('.tabs').querySelectorAll('button');
  home?.click();
  home?.click();
  me?.click();
  expect(heard).toEqual(['WillDisappearEvent', 'WillAppearEvent']);

  const [refused, opened] = ['gotoLiveChat', 'gotoDeveloperView'].map(method => ({
    module: 'Any',
    method,
    args: [],
  }));
  host.calls.push({ ...refused, isRefused: true } as never, opened as never);
  await expect.poll(() => heard.length).toBe(3);
  expect(find('.hostPage').textContent).toContain('gotoDeveloperView');
  find('#back').click();
  expect(heard.slice(2)).toEqual(['WillDisappearEvent', 'WillAppearEvent']);
});
