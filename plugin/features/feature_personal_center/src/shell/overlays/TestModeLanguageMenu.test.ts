import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test('a tester changes the language from the title of a page', async () => {
  const { tap, sees, misses, screen, host } = await openPersonalCenter({
    name: 'QXMoreSet',
    testBuild: '1',
  });
  await tap('More Settings');
  await tap('de');
  await sees('More Settings');
  host.back();
  await misses('确定');
  await tap('More Settings');
  await tap('de');
  await tap('确定');
  await sees('Weitere Einstellungen');
  await misses('确定');
  await expect.element(screen.getByRole('button', { name: 'Weitere Einstellungen' })).toBeVisible();
});

test('nobody else finds a button there', async () => {
  const { sees, screen } = await openPersonalCenter({ name: 'QXMoreSet' });
  await sees('More Settings');
  await expect.element(screen.getByRole('button', { name: 'More Settings' })).not.toBeInTheDocument();
});
