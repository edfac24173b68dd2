import { expect, test } from 'vitest';
import { openScreen } from './openScreen';
import { openPlugin } from './phone';

test.each([
  ['Contents', 'ToastDemoPage'],
  ['ToggleSwitchDemoPage', '默认开'],
])('%s is drawn again when the phone app turns dark', async (name, text) => {
  const { host, window } = await openPlugin('ComponentLibrary', { name, colorMode: 'light' });
  const colour = () => {
    const drawn = [...window.document.querySelectorAll('#root *')].find(
      element => element.textContent === text && !element.firstElementChild,
    );
    return drawn && window.getComputedStyle(drawn).color;
  };
  await expect.poll(colour).toMatch(/^rgba?\(0, 0, 0/);
  // The plug-in listens to events once it has made this call.
  await expect.poll(() => host.calls.some(({ method }) => method === 'getColorScheme')).toBe(true);
  host.emit('themeDidChange', { colorScheme: 'dark' });
  await expect.poll(colour).toMatch(/^rgba?\(255, 255, 255/);
});

test('a person can tap a row beside its switch', async () => {
  const user = await openScreen('ComponentLibrary', { name: 'SettingListItemViewDemoPage' });
  let role: string | null | undefined;
  const note = ({ target }: Event) => {
    role = (target as Element).closest('[aria-label]')?.role;
  };
  user.window.addEventListener('click', note, { capture: true });
  await user.tap('标题-底部详情-开关');
  expect(role).toBe('presentation');
});
