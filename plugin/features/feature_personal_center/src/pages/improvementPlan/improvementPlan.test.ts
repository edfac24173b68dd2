import { cloudOf } from '@norvane/devhost/cloudOf';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

const title = 'Participate in User Experience Program';

test('the switch waits until the consent is known, and moves when the cloud has taken the change', async () => {
  const user = await openPersonalCenter({ name: 'QXUEImprovement' }, host => host.setOnline(false));
  const consent = user.screen.getByRole('switch');
  await user.sees('Network unavailable');
  await expect.element(consent).toBeDisabled();
  user.host.setOnline(true);
  await expect.element(consent).toBeEnabled();
  await expect.element(consent).not.toBeChecked();

  const path = '/api/v1/signOrCancelImprovementPlan';
  await user.cloud.answer({ path, answer: { code: 9002 } });
  await user.turn(title);
  await user.sees('Too many request; please try again later');
  await expect.element(consent).not.toBeChecked();
  await user.turn(title);
  await expect.element(consent).toBeChecked();
  expect((await user.cloud.requests(path)).map(({ fields }) => fields.status)).toEqual(['1', '1']);
});

test('who was never asked can take part', async () => {
  const world = crypto.randomUUID();
  await cloudOf(world).answer({ path: '/api/v1/checkAppAgreement', answer: { code: 200, data: {} } });
  const user = await openPersonalCenter({ name: 'QXUEImprovement', world });
  await user.turn(title);
  await expect.element(user.screen.getByRole('switch')).toBeChecked();
});

test('a request that got lost with the network is sent again, though it fails only when that is back', async () => {
  const world = crypto.randomUUID();
  const path = '/api/v1/checkAppAgreement';
  await cloudOf(world).answer({ path, status: 0, delay: 60_000 });
  const user = await openPersonalCenter({ name: 'QXUEImprovement', world });
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  user.host.setOnline(false);
  user.host.setOnline(true);
  await user.cloud.release(path);
  await expect.element(user.screen.getByRole('switch')).toBeEnabled();
});

test('a change whose answer is lost shows as the cloud holds it', async () => {
  const user = await openPersonalCenter({ name: 'QXUEImprovement' });
  const consent = user.screen.getByRole('switch');
  await expect.element(consent).toBeEnabled();
  await user.cloud.answer({ path: '/api/v1/signOrCancelImprovementPlan', status: 0 });
  const held = { improvementPlanAgree: true };
  await user.cloud.answer({ path: '/api/v1/checkAppAgreement', answer: { code: 200, data: held } });
  await user.turn(title);
  await user.sees('Network unavailable');
  await expect.element(consent).toBeChecked();
});

test('whoever goes back at once still hears that the consent did not change', async () => {
  const user = await openPersonalCenter({ name: 'QXAboutUs' });
  await user.tap('User Experience Program');
  const path = '/api/v1/signOrCancelImprovementPlan';
  await user.cloud.answer({ path, answer: { code: 9002 }, delay: 60_000 });
  await user.turn(title);
  await expect.poll(() => user.cloud.requests(path)).toHaveLength(1);
  user.host.back();
  await user.misses(title);
  await user.cloud.release(path);
  await user.sees('Too many request; please try again later');
});
