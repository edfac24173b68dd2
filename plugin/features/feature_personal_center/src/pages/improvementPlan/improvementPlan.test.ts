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
