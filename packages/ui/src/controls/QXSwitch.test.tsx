import { draw } from '@norvane/devhost/testing/draw';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { UIThemeStoreProvider } from '../theme/useUIThemeStore';
import { QXSwitch } from './QXSwitch';

test.each([
  ['en', 2, 22],
  ['ar', 22, 2],
])('the knob of a switch slides in, and then to the side of its state in %s', async (language, off, on) => {
  useLanguageStore.getState().setLanguage(language);
  const pageWith = (value: boolean) => (
    <UIThemeStoreProvider>
      <QXSwitch value={value} style={{ alignSelf: 'flex-start' }} accessibilityLabel="Data saver" />
    </UIThemeStoreProvider>
  );
  const { redraw } = draw(pageWith(false));
  const track = page.getByRole('switch', { name: 'Data saver' }).element();
  const knobOffset = () =>
    Number(track.firstElementChild?.getBoundingClientRect().left) - track.getBoundingClientRect().left;
  expect(knobOffset()).toBeLessThan(2);
  await expect.poll(knobOffset).toBe(off);
  redraw(pageWith(true));
  await expect.poll(knobOffset).toBe(on);
});
