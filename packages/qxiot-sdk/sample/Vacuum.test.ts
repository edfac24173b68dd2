import { openPlugin } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import readme from '../README.md?raw';
import program from './Vacuum.tsx?raw';

test('the README shows the program as it is', () => {
  expect(readme).toContain(`\`\`\`tsx\n${program}\`\`\``);
});

test('a vacuum is switched, and shows what it does by itself', async () => {
  const { host, window } = await openPlugin('Vacuum', { signedIn: '1' });
  const screen = page.frameLocator(page.elementLocator(window.frameElement as Element));
  const clean = screen.getByRole('switch', { name: 'Clean', exact: true });
  await expect.element(clean).toBeChecked();
  await clean.click();
  await expect.element(clean).not.toBeChecked();
  host.emit('QXDeviceDpsUpdateEvent', { 201: 1 });
  await expect.element(clean).toBeChecked();
  host.back();
  await expect.poll(() => host.closed).toBe(true);
});
