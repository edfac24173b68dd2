import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const agreements = '/api/v4/app/agreement/latest';

async function openAbout(options = {}) {
  const user = await openPersonalCenter({ name: 'QXAboutUs', ...options });
  const page = () => user.window.document.querySelector('iframe')?.contentDocument;
  return {
    ...user,
    page,
    reads: (title: string) => expect.poll(() => page()?.querySelector('h1')?.textContent).toBe(title),
  };
}

test('a document follows the language and the colours of the app', async () => {
  const user = await openAbout({ system: 'ios', colorMode: 'dark' });
  await user.tap('Privacy Policy');
  await user.reads('Privacy Policy');
  const colour = (element: string) => {
    const found = user.page()?.querySelector(element);
    return found && getComputedStyle(found).color;
  };
  await expect.poll(() => [colour('p'), colour('a')]).toEqual(['rgb(255, 255, 255)', 'rgb(10, 132, 255)']);

  user.host.answer('LocalizationModule', 'getLanguage', 'de');
  user.host.emit('langDidChange');
  await user.reads('Datenschutzerklärung');
});

test('a document that the language of the app lacks is read in English, not in a related language', async () => {
  const world = crypto.randomUUID();
  const english = await openAbout({ world });
  await english.tap('User Agreement');
  await english.reads('User Agreement');
  const en = english.page()?.URL ?? '';
  const document = { version: '1', langUrl: { 'zh-Hans': en.replace('/en.', '/zh-Hans.'), en } };
  const data = { userAgreement: document, privacyProtocol: document };
  await english.cloud.answer({ path: agreements, answer: { code: 200, data } });

  const user = await openAbout({ world, language: 'zh-Hant' });
  await user.tap('使用者協議');
  await user.reads('User Agreement');
});

test('links stay in the app as long as they stay on the site of the document', async () => {
  const user = await openAbout();
  await user.tap('User Agreement');
  await user.reads('User Agreement');
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
  const follow = (address: string) => {
    const link = user.page()?.querySelector('a');
    link?.setAttribute('href', address);
    link?.click();
  };
  follow('https://elsewhere.example/');
  follow('mailto:privacy@norvane.example');
  await expect
    .poll(() => user.calls(/^openURL$/))
    .toEqual([
      ['openURL', 'https://elsewhere.example/'],
      ['openURL', 'mailto:privacy@norvane.example'],
    ]);
  await user.reads('User Agreement');
  follow('../../privacy/US/en.html');
  await user.reads('Privacy Policy');
  expect(user.calls(/^openURL$/)).toHaveLength(2);
});

test('a document that cannot be had says so, and comes once the phone is online', async () => {
  const user = await openAbout();
  await expect.poll(() => user.cloud.requests(agreements)).toHaveLength(1);
  user.host.setOnline(false);
  await user.tap('User Agreement');
  await user.sees('Network unavailable');
  user.host.setOnline(true);
  await user.reads('User Agreement');
  await user.misses('Network unavailable');
});

test('the page waits for a late address, and says when the cloud names none', async () => {
  const user = await openPersonalCenter({ name: 'QXUEImprovement' });
  const link = user.screen.getByRole('link');
  const document = { version: '1', langUrl: {} };
  const answer = { code: 200, data: { userAgreement: document, privacyProtocol: document } };
  await user.cloud.answer({ path: agreements, answer });
  await link.click();
  await user.sees('Network unavailable');
  user.host.back();

  await user.cloud.answer({ path: agreements, delay: 60_000 });
  await link.click();
  await expect.element(user.screen.getByRole('progressbar')).toBeVisible();
  await user.cloud.release(agreements);
  await expect.element(user.screen.getByTitle('Web page')).toBeVisible();
  await expect.element(user.screen.getByRole('progressbar')).not.toBeInTheDocument();
});

test('whoever revokes the consent is signed out, unless the cloud refuses', async () => {
  const user = await openAbout();
  await user.tap('User Agreement');
  const revoke = async () => {
    await user.tap('Revoke authorization');
    await user.sees('Notice');
    await user.tap('Confirm');
  };
  await user.cloud.answer({ path: '/api/v1/cancelAgreementAndPolicy', answer: { code: 9002 } });
  await revoke();
  await user.sees('Too many request; please try again later');
  expect(user.calls(/^doLogout$/)).toEqual([]);
  await user.tap('OK');

  user.host.answer('QXPluginStateSyncTurboModule', 'doLogout', () => {
    throw new Error('busy');
  });
  await revoke();
  await expect.poll(() => user.calls(/^doLogout$/)).toEqual([['doLogout', { data: '{"uid":1000}' }]]);
  // The cloud has ended the session all the same.
  await expect.poll(() => user.host.closed).toBe(true);
});

test('whoever has left the page learns that the consent could not be revoked', async () => {
  const user = await openAbout();
  await user.tap('User Agreement');
  const path = '/api/v1/cancelAgreementAndPolicy';
  await user.cloud.answer({ path, answer: { code: 9002 }, delay: 60_000 });
  await user.tap('Revoke authorization');
  await user.tap('Confirm');
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  // Until then, the dialog takes the back key.
  await user.misses('Confirm');
  user.host.back();
  await user.misses('Revoke authorization');
  await user.cloud.release(path);
  await user.sees('Too many request; please try again later');
});

test('nobody revokes the consent of a user who has signed in meanwhile', async () => {
  const user = await openAbout();
  await user.tap('User Agreement');
  await user.tap('Revoke authorization');
  await user.sees('Notice');
  await user.rests();
  user.host.answer('QXAmbitUserTurboModule', 'getQXUid', '1006');
  await user.tap('Confirm');
  // The page closes with the session.
  await user.misses('Revoke authorization');
  expect(await user.cloud.requests('/api/v1/cancelAgreementAndPolicy')).toEqual([]);
  await user.misses('Network unavailable');
  expect(user.calls(/^doLogout$/)).toEqual([]);
});
