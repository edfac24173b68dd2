import { openPhone, type PhoneOptions } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';

const slider = { type: 'INTELLIGENT_CAPTCHA', content: 'cn,p,s' };
const recaptcha = { type: 'RECAPTCHA', content: 'site' };

async function run(options: PhoneOptions, country: string, res: object, refuses?: string) {
  const phone = await openPhone(options, host => {
    if (!refuses) return;
    host.answer('QXAuthTurboModule', refuses, () => {
      throw { code: 1, message: 'no' };
    });
  });
  const { runCaptcha } = await phone.load<typeof import('./runCaptcha')>(
    '/packages/sdk/src/captcha/runCaptcha.ts',
  );
  const outcomes: unknown[] = [];
  const waiting: boolean[] = [];
  const platforms: string[] = [];
  await runCaptcha({
    countryAbbr: country,
    action: 'other',
    getCaptchaKey: async platform => {
      platforms.push(platform);
      return { res, url: '' } as never;
    },
    done: (...outcome) => outcomes.push(outcome),
    progress: isWaiting => waiting.push(isWaiting),
  });
  await expect.poll(() => outcomes.length).toBeGreaterThan(0);
  // A second outcome would be a fault: give it time to come.
  await new Promise(resolve => setTimeout(resolve, 20));
  return { outcomes, isWaiting: waiting.at(-1), platform: platforms[0] };
}

test.each<[string, PhoneOptions, string, object, string?]>([
  ['an empty key', {}, 'DE', { ...recaptcha, content: '' }],
  ['an unknown kind', {}, 'DE', { ...slider, type: 'RIDDLE' }],
  ['a slider without a dialog for it', {}, 'DE', slider],
  ['no captcha of the host', { system: 'ios', without: 'QXAuthTurboModule' }, 'DE', recaptcha],
  ['a host that cannot tell its services', {}, 'DE', recaptcha, 'isGoogleServiceAvailable'],
  ['a refused captcha', {}, 'DE', recaptcha, 'recaptchaWithGoogleService'],
])('%s ends in one failure, and nobody waits any more', async (_, options, country, key, refuses) => {
  const { outcomes, isWaiting } = await run(options, country, key, refuses);
  expect(outcomes).toEqual([[false, null, expect.anything()]]);
  expect(isWaiting).toBe(false);
});

test.each([
  ['android', 'DE', 'ANDROID'],
  ['ios', 'DE', 'IOS'],
  ['ios', 'CN', ''],
  ['android', 'CN', ''],
] as const)("%s asks for the host's captcha in %s as %o", async (system, country, platform) => {
  const { outcomes, platform: asked } = await run({ system }, country, recaptcha);
  expect(asked).toBe(platform);
  const proof = {
    type: 'RECAPTCHA',
    recaptcha: { token: 'passed-site', platform },
    intelligentCaptcha: null,
  };
  expect(outcomes).toEqual([[true, proof, null]]);
});
