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

test('a slider shows what was chosen until the device answers, and returns if that refuses', async () => {
  hostGlobals.deviceId = 'lamp-1';
  const { answer } = window.host;
  answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', { devices: [{ duid: 'lamp-1' }] });
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 202: 2 });
  let refuse = (_: unknown) => {};
  answer('QXPluginDevice', 'publishDps', () => new Promise((_, reject) => (refuse = reject)));

  draw(<PowerSlider />);
  const value = () => page.getByRole('slider').element().getAttribute('aria-valuenow');
  await expect.poll(value).toBe('2');
  await userEvent.tab();
  await userEvent.keyboard('{ArrowRight}');
  await expect.poll(() => window.host.calls.some(({ method }) => method === 'publishDps')).toBe(true);
  expect(value()).toBe('3');
  refuse({ code: 503, message: 'Lamp is offline' });
  await expect.poll(value).toBe('2');
});
