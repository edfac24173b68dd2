import { openPlugin } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const method = 'eventCommonV2WithEventIDDict';

test.each([
  ['android', 'QXAppSysModule', 1],
  ['harmony', 'QXAppSysTurboModule', 2],
] as const)('what is counted of an enabled and a disabled button on %s', async (system, module, counted) => {
  const phone = await openPlugin('Gallery', { system, section: 'Buttons' }, host =>
    host.answer(module, method, undefined),
  );
  const { document } = phone.window;
  await expect.poll(() => document.querySelector('button')).toBeTruthy();
  document.querySelector<HTMLElement>('button[aria-disabled]')?.click();
  await new Promise(resolve => setTimeout(resolve, 301));
  document.querySelector<HTMLElement>('button:not([aria-disabled])')?.click();
  expect(phone.host.calls.filter(call => call.method === method)).toHaveLength(counted);
});
