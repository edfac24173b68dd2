/*
 * Checks that the README quotes the program, then uses the plug-in as its user would: switching
 * off, seeing the device start by itself, and going back.
 */
import { openScreen } from '@norvane/devhost/testing/openScreen';
import { expect, test } from 'vitest';
import readme from '../README.md?raw';
import program from './Vacuum.tsx?raw';

test('the README shows the program as it is', () => {
  expect(readme).toContain(`\`\`\`tsx\n${program}\`\`\``);
});

test('a vacuum is switched, and shows what it does by itself', async () => {
  const user = await openScreen('Vacuum', { signedIn: '1' });
  await user.sees('Living room');
  const clean = user.screen.getByRole('switch', { name: 'Clean' });
  await expect.element(clean).toBeChecked();
  await user.turn('Clean');
  await expect.element(clean).not.toBeChecked();
  // Nobody touches the switch here, so only the device's event can turn it on again.
  user.host.emit('QXDeviceDpsUpdateEvent', { 201: 1 });
  await expect.element(clean).toBeChecked();
  await user.tap('Back');
  await expect.poll(() => user.host.closed).toBe(true);
});
