/*
 * Checks that the README quotes the slider's program, and how the slider behaves while the device
 * is slow to answer or refuses. The second test collects a reject function for each published
 * value in `refusals`, so the test itself decides when each answer comes.
 */
import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import readme from '../README.md?raw';
import { hostGlobals } from '../src/host/hostGlobals';
import { PowerSlider } from './PowerSlider';
import program from './PowerSlider.tsx?raw';

test('the README shows the slider as it is', () => {
  expect(readme).toContain(`\`\`\`tsx\n${program}\`\`\``);
});

test('a slider shows the last choice until the device answers that, and returns if it refuses', async () => {
  hostGlobals.deviceId = 'lamp-1';
  const { answer } = window.host;
  answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', { devices: [{ duid: 'lamp-1' }] });
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 202: 2 });
  const refusals: (() => void)[] = [];
  const published: unknown[] = [];
  answer('QXPluginDevice', 'publishDps', (dps: unknown) => {
    published.push(dps);
    return new Promise((_, reject) => refusals.push(() => reject({ code: 503, message: 'Lamp is offline' })));
  });

  draw(<PowerSlider />);
  const value = () => page.getByRole('slider').element().getAttribute('aria-valuenow');
  await expect.poll(value).toBe('2');
  await userEvent.tab();
  await userEvent.keyboard('{ArrowRight}{ArrowRight}');
  await expect.poll(() => published).toEqual([{ 202: 3 }, { 202: 4 }]);
  // This refuses 3 while the latest choice is 4, so the slider must stay at 4. The next key proves
  // it: one step left publishes 3, whereas a slider that had fallen back to 2 would publish 1.
  refusals.shift()?.();
  await userEvent.keyboard('{ArrowLeft}');
  await expect.poll(() => published).toEqual([{ 202: 3 }, { 202: 4 }, { 202: 3 }]);
  expect(value()).toBe('3');
  // The refusals of 4 and of the last 3 are left. Only the second matches the choice and clears
  // it, which brings back the device's 2.
  for (const refuse of refusals) refuse();
  await expect.poll(value).toBe('2');
});
