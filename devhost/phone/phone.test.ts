import { expect, onTestFinished, test } from 'vitest';

test('the phone page steers an open plug-in, and is back at its home screen when that closes', async () => {
  const frame = document.createElement('iframe');
  frame.src = '/';
  document.body.append(frame);
  onTestFinished(() => frame.remove());
  const phone = () => frame.contentDocument;
  const plugin = () => phone()?.querySelector('iframe')?.contentDocument?.body?.textContent;
  const home = () => phone()?.querySelector<HTMLElement>('.home');
  await expect.poll(plugin).toContain('Welcome to');

  const language = phone()?.querySelector<HTMLSelectElement>('[name=language]');
  if (language) language.value = 'de';
  language?.dispatchEvent(new Event('change', { bubbles: true }));
  await expect.poll(plugin).toContain('Willkommen');

  expect(home()?.hidden).toBe(true);
  phone()?.getElementById('back')?.click();
  await expect.poll(() => home()?.hidden).toBe(false);
  home()?.querySelector('button')?.click();
  await expect.poll(() => home()?.hidden).toBe(true);
  await expect.poll(plugin).toContain('Willkommen');
});
