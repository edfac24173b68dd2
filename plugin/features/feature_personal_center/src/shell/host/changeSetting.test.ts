/*
 * Changes three settings of the personal center while the phone app holds back its answer. Each
 * control has to show the choice at once, without a message of failure, and keep it when the
 * answer comes at last.
 */
import { quick } from '@norvane/sdk/src/limits/limits';
import { hurry } from '@norvane/sdk/src/testing/hurry';
import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../testing/openPersonalCenter';

test.each([
  ['Data Saver', 'switch', 'QXNetSetting', 'QXProfileTurboModule', 'setNetDataPackageProtect'],
  ['Dark Mode', 'checkbox', 'QXThemeManager', 'QXPluginDarkMode', 'setColorModel'],
  ['List View', 'checkbox', 'QXThemeManager', 'QXPluginDarkMode', 'setCardStyle'],
] as const)(
  '"%s" shows at once, and a phone app that takes long to set it has not refused it',
  async (title, role, name, module, method) => {
    const user = await openPersonalCenter({ name });
    const control = user.screen.getByRole(role, { name: title });
    await expect.element(control).toBeEnabled();
    const answer = Promise.withResolvers<boolean>();
    // The write stays open until `answer` is resolved below, so the checks before that see a phone
    // app that is still silent.
    user.host.answer(module, method, () => answer.promise);
    hurry(user.window, quick);
    await user.choose(role, title);
    // Gives a wrong message time to appear, since its absence proves nothing right after the tap.
    await new Promise(resolve => setTimeout(resolve, 300));
    await user.misses('The setting could not be changed. Please try again.');
    await expect.element(control).toBeChecked();
    answer.resolve(true);
    await expect.element(control).toBeChecked();
  },
);
