/*
 * Tests the phone page as somebody would use it, through clicks and change events. The page runs
 * in a frame of the test's document, and the plug-in in a frame inside that one. openPage passes
 * the settings through the session storage and returns helpers that reach into both frames and
 * into the phone's memory. Most effects are polled, because the page follows the plug-in's calls
 * on a timer and loads the plug-in's frame again whenever one is opened.
 */
import { expect, onTestFinished, test } from 'vitest';
import { memoryOf } from '../memory';
import { keyboardHeight } from '../react-native/keyboardHeight';

/** Opens the phone page with a new world and these settings. */
async function openPage(chosen: Record<string, string> = {}) {
  // A new world for each page keeps users, messages and settings of earlier tests out.
  const world = crypto.randomUUID();
  // The page reads this while it starts, so it must be stored before the frame is attached. Chosen
  // settings come last and can override the country.
  sessionStorage.setItem('phone', String(new URLSearchParams({ world, country: 'US', ...chosen })));
  const frame = document.createElement('iframe');
  frame.src = '/';
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve, { once: true }));
  document.body.append(frame);
  // This also runs after a failed test, so no page stays behind with its timers.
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
  // Looked up at each use, since opening a plug-in brings a new document and a new host.
  const plugin = () => find<HTMLIFrameElement>('iframe').contentWindow;
  const text = () => plugin()?.document.body?.textContent;
  await expect.poll(text).toBeTruthy();
  return {
    find,
    plugin,
    text,
    phone: memoryOf(world),
    // Acts as if the plug-in had called the host. The screen goes by the method and its arguments,
    // so the module's name doesn't matter.
    call: (method: string, ...args: unknown[]) => plugin()?.host.calls.push({ module: 'Any', method, args }),
    // Returns an unfinished assertion: the caller adds the matcher and awaits it. It reads only
    // the element's own hidden property, not styles or parents.
    isShown: (selector: string) => expect.poll(() => !find(selector).hidden),
    choose(name: string, value: string) {
      const field = find<HTMLSelectElement>(`[name=${name}]`);
      field.value = value;
      // Setting a value from code fires no event, and the page listens on the form, so the event
      // has to bubble.
      field.dispatchEvent(new Event('change', { bubbles: true }));
    },
  };
}

test('the phone page steers an open plug-in, and is back at its home screen when that closes', async () => {
  const { find, plugin, text, isShown, choose } = await openPage();
  choose('language', 'de');
  await expect.poll(text).toContain('Willkommen');
  // The phone page's own window offers the plug-in's host too.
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
  // The heading is measured from the top of the plug-in's frame, the bar from that of the phone
  // page. Since frame and bar start at the same height, the bar's height is the limit.
  await expect.poll(heading).toBeGreaterThan(bar.height);
});

test('the phone shows a keyboard while somebody types, and the back key closes that first', async () => {
  const { find, plugin, isShown } = await openPage();
  const field = () => plugin()?.document.querySelector('input');
  await expect.poll(field).toBeTruthy();
  field()?.focus();
  expect(find('.keyboard').offsetHeight).toBe(keyboardHeight(plugin() as Window));
  for (const part of ['.keyboard', '#back']) {
    // dispatchEvent returns false if a listener prevented the default, which keeps the focus in
    // the field. Without cancelable it would return true regardless.
    const takesFocus = find(part).dispatchEvent(new MouseEvent('mousedown', { cancelable: true }));
    expect(takesFocus, part).toBe(false);
  }
  find('#back').click();
  expect(find('.keyboard').offsetHeight).toBe(0);
  expect(plugin()?.host.closed).toBe(false);
  // The field has lost its focus, so this press reaches the plug-in and closes it.
  find('#back').click();
  await isShown('.home').toBe(true);
});

test('the phone stays in the window while the controls beside it scroll', async () => {
  const { find } = await openPage();
  const { defaultView: page } = find('.phone').ownerDocument;
  page?.frameElement?.setAttribute('style', 'width: 1024px; height: 700px');
  page?.scrollTo(0, 1000);
  // Proves that the page has really scrolled, without which the next check would say nothing.
  expect(find('main').getBoundingClientRect().top).toBeLessThan(0);
  expect(find('.phone').getBoundingClientRect().top).toBe(20);
});

test('an iPhone has no back key, but pages of its phone app have a button', async () => {
  const { find, plugin, isShown } = await openPage({ system: 'ios' });
  expect(find('#back').offsetHeight).toBe(0);
  // The prefix "goto" is enough for the call to count as leading to another page.
  plugin()?.host.calls.push({ module: 'Any', method: 'gotoLiveChat', args: [] });
  await isShown('.hostPage').toBe(true);
  find('.hostPage button').click();
  await isShown('.hostPage').toBe(false);
});

test('a page of the phone app covers the plug-in until somebody goes back, and the tab bar follows', async () => {
  const { find, text, call, isShown, choose } = await openPage();
  expect(find('[name=scene]').offsetHeight).toBe(0);
  choose('component', 'MessageApp');
  await expect.poll(() => find('[name=scene]').offsetHeight).toBeGreaterThan(0);
  find('[name=scene]').click();
  await isShown('.tabs').toBe(true);
  // Waits for the newly opened plug-in, since a call made earlier could land in the former host.
  await expect.poll(text).toContain('Notifications');
  call('jumpToNativePage', { url: 'norvaneApp://DevicePlugin' });
  await isShown('.hostPage').toBe(true);
  expect(find('.hostPage').textContent).toContain('norvaneApp://DevicePlugin');
  await isShown('.tabs').toBe(false);

  // Going back moves the mark of seen calls past the jump, so the same jump doesn't show its page
  // again.
  find('#back').click();
  await isShown('.hostPage').toBe(false);
  await isShown('.tabs').toBe(true);
  // The last call about the tab bar counts however old it is, unlike jumps, which count only since
  // the plug-in was last visible.
  call('hideTabbar');
  await isShown('.tabs').toBe(false);
});

test('the personal center stands in a tab with a red dot, and hears when it is looked at', async () => {
  const { find, plugin, isShown, choose, phone } = await openPage();
  choose('component', 'ProfilePage');
  await isShown('.tabs').toBe(true);
  // The plug-in finds out that the user has new messages.
  await isShown('.tabs i').toBe(true);
  phone.set('redDot', false);
  await isShown('.tabs i').toBe(false);

  const heard: string[] = [];
  const { host } = plugin() as Window;
  // Records the events in place of delivering them, shortened to "WillAppearEvent" or
  // "WillDisappearEvent".
  host.emit = event => void heard.push(event.replace('QXProfilePluginView', ''));
  const [home, me] = find('.tabs').querySelectorAll('button');
  home?.click();
  // The second press adds no event, because the plug-in already counts as out of sight.
  home?.click();
  me?.click();
  expect(heard).toEqual(['WillDisappearEvent', 'WillAppearEvent']);

  const [refused, opened] = ['gotoLiveChat', 'gotoDeveloperView'].map(method => ({
    module: 'Any',
    method,
    args: [],
  }));
  // The refused call opens nothing, so the two calls together add a single event, the third.
  host.calls.push({ ...refused, isRefused: true } as never, opened as never);
  await expect.poll(() => heard.length).toBe(3);
  expect(find('.hostPage').textContent).toContain('gotoDeveloperView');
  find('#back').click();
  expect(heard.slice(2)).toEqual(['WillDisappearEvent', 'WillAppearEvent']);
});

// Opening either of these without a session signs in the first seeded user beforehand.
test.each(['MessageApp', 'Vacuum'])('who opens %s has a user', async name => {
  const { find, choose } = await openPage();
  choose('component', name);
  await expect.poll(() => find('.home').textContent).toContain('Robin is signed in');
});

test('the gear of messages leads to their settings and back, and signing out leads to sign-in', async () => {
  const { find, text, call, choose } = await openPage();
  const opened = () => find<HTMLSelectElement>('[name=component]').value;
  const openSettings = async () => {
    await expect.poll(text).toContain('Promotion Message');
    // The JSON text in extra becomes the properties with which the personal center opens.
    call('jumpToNativePage', { url: 'norvaneApp://Profile', param: { extra: '{"name":"QXMessageSet"}' } });
    await expect.poll(text).toContain('Message Settings');
    expect(opened()).toBe('ProfilePage');
  };
  choose('component', 'MessageApp');
  await openSettings();
  // The settings close, and the page reopens the plug-in that it remembered as the one before.
  find('#back').click();
  await expect.poll(opened).toBe('MessageApp');

  await openSettings();
  // As the settings were opened from the messages, the icon starts the personal center anew and
  // doesn't return to them.
  find('#home').click();
  // The icon of the personal center opens its first page.
  find('.home button:nth-of-type(3)').click();
  await expect.poll(text).toContain('Robin');
  choose('signedIn', '0');
  await expect.poll(text).toContain('Welcome');
  expect(opened()).toBe('LoginPage');
});

test('whoever leaves for the home screen finds the plug-in as it was', async () => {
  const { find, plugin, text, isShown } = await openPage();
  await expect.poll(text).toContain('Welcome');
  // Listens before leaving, since the event comes during the click that returns.
  const returned = new Promise(resolve => plugin()?.document.addEventListener('visibilitychange', resolve));
  const left = plugin()?.host;
  find('#home').click();
  await isShown('.home').toBe(true);
  find('.home button').click();
  await returned;
  await isShown('.home').toBe(false);
  // The same host object means that the plug-in's page wasn't loaded again.
  expect(plugin()?.host).toBe(left);
});

test('a country that is chosen counts more than that of the last sign-in', async () => {
  const { text, choose, phone } = await openPage();
  // Unless the choice clears this region, the page would set the country back to DE when it next
  // shows the stored settings.
  phone.set('encrypted/qx_feature_storage', { lastLoginRegion: 'DE' });
  choose('country', 'FR');
  await expect.poll(text).toContain('France');
});
