/*
 * Drives the appearance page as a user would, while the phone app accepts, refuses or never
 * answers. The tests check both the checkbox and the colours, because a choice has to reach the
 * whole look and not just its row. Some answers are replaced in the middle of a test, so their
 * place between the steps matters: they apply to the calls that come after them.
 */
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

type User = Awaited<ReturnType<typeof openPersonalCenter>>;

const refuse = () => {
  throw new Error('refused');
};
const checkbox = (user: User, name: string) => user.screen.getByRole('checkbox', { name, exact: true });
/**
 * The last heading is a section title, whose colour comes from the theme. A colour that starts
 * with rgba(235 counts as the dark look.
 */
const isDark = (user: User) => {
  const title = user.screen.getByRole('heading').last().element();
  return user.window.getComputedStyle(title).color.startsWith('rgba(235');
};

test('the look that is chosen shows at once and after a restart, and one that is refused goes again', async () => {
  // The three openings share this world, so a choice can outlast a restart. The random name keeps
  // other tests out of it.
  const world = crypto.randomUUID();
  const user = await openPersonalCenter({ world, name: 'QXThemeManager', colorMode: 'light' });
  await expect.element(checkbox(user, 'Standard Mode')).toBeChecked();
  user.host.answer('QXPluginDarkMode', 'setColorModel', refuse);
  await user.choose('checkbox', 'Dark Mode');
  await user.sees('The setting could not be changed. Please try again.');
  await expect.element(checkbox(user, 'Standard Mode')).toBeChecked();
  expect(isDark(user)).toBe(false);
  user.remove();

  // No colour mode is given from here on, so what the page shows is what the world has kept.
  const next = await openPersonalCenter({ world, name: 'QXThemeManager' });
  await next.choose('checkbox', 'Dark Mode');
  await expect.element(checkbox(next, 'Dark Mode')).toBeChecked();
  await expect.poll(() => isDark(next)).toBe(true);
  next.remove();

  const last = await openPersonalCenter({ world, name: 'QXThemeManager' });
  await expect.element(checkbox(last, 'Dark Mode')).toBeChecked();
  expect(isDark(last)).toBe(true);
  await last.choose('checkbox', 'Follow the system');
  await expect.poll(() => isDark(last)).toBe(false);
  expect(last.calls(/^eventCommon/)).toEqual([]);
});

// Each row names the choice left unanswered and its write method, then the other setting with the
// read method and answer that will mark it. That second mark shows that the reopened page has
// finished reading.
test.each([
  ['Dark Mode', 'setColorModel', 'List View', 'getCardStyle', 1],
  ['List View', 'setCardStyle', 'Dark Mode', 'getColorModel', 'dark'],
])(
  '"%s" stays chosen when the page is opened again before the phone app has taken it',
  async (choice, write, other, read, answer) => {
    const user = await openPersonalCenter({ name: 'QXMoreSet', colorMode: 'light' });
    await user.tap('Theme');
    await expect.element(checkbox(user, 'Device View')).toBeChecked();
    // This promise never settles, so the choice stays open for the rest of the test.
    user.host.answer('QXPluginDarkMode', write, () => new Promise(() => {}));
    await user.choose('checkbox', choice);
    await expect.element(checkbox(user, choice)).toBeChecked();
    user.host.back();
    // Waits until the old page is gone. Otherwise the checks below could pass on its checkboxes.
    await expect.element(checkbox(user, choice)).not.toBeInTheDocument();
    user.host.answer('QXPluginDarkMode', read, answer);
    await user.tap('Theme');
    // By then, the page has read what the phone app tells.
    await expect.element(checkbox(user, other)).toBeChecked();
    await expect.element(checkbox(user, choice)).toBeChecked();
  },
);

test('the home page is laid out as chosen, which statistics hear of', async () => {
  const user = await openPersonalCenter({ name: 'QXThemeManager' });
  await expect.element(checkbox(user, 'Device View')).toBeChecked();
  await user.choose('checkbox', 'List View');
  await expect.element(checkbox(user, 'List View')).toBeChecked();
  await expect.element(checkbox(user, 'Device View')).not.toBeChecked();
  user.host.answer('QXPluginDarkMode', 'setCardStyle', refuse);
  await user.choose('checkbox', 'Device View');
  await user.sees('The setting could not be changed. Please try again.');
  await expect.element(checkbox(user, 'List View')).toBeChecked();
  // List View is style 1 and is reported as '2'. The refused return to Device View must add no
  // second event.
  expect(user.calls(/^eventCommon/).filter(([, page]) => page === 'HomePage')).toEqual([
    ['eventCommonV2WithEventIDDict', 'HomePage', 'HomePageCardStyle', { result: '2', pluginV: 300 }],
  ]);
});

test('an older phone app has no layouts to choose', async () => {
  // Both getCardStyle and setCardStyle are needed for the section, so taking away one is enough.
  const user = await openPersonalCenter({ name: 'QXThemeManager', without: 'QXPluginDarkMode.setCardStyle' });
  // Waits for the page to be drawn first, since a missing title would prove nothing on an empty
  // screen.
  await user.sees('Appearance');
  await user.misses('Homepage Layout');
});

test('on HarmonyOS the app looks as the phone does as soon as it follows it', async () => {
  const user = await openPersonalCenter({ system: 'harmony', name: 'QXThemeManager', colorMode: 'light' });
  await expect.element(checkbox(user, '浅色模式')).toBeChecked();
  // These answers come after the first check, so the page starts out light. The choice is then
  // accepted, and chooseColorMode asks for the model again, gets 'dark' and sets the dark theme.
  user.host.answer('QXPluginDarkMode', 'setColorModel', undefined);
  user.host.answer('QXPluginDarkMode', 'getColorModel', 'dark');
  await user.choose('checkbox', '跟随系统');
  await expect.element(checkbox(user, '跟随系统')).toBeChecked();
  await expect.poll(() => isDark(user)).toBe(true);
});
