import { cloudOf } from '@norvane/devhost/cloudOf';
import { parameters } from '@norvane/devhost/parameters';
import { startSession } from '@norvane/devhost/session';
import { draw } from '@norvane/devhost/testing/draw';
import { CorvToast } from '@norvane/ui/src/feedback/CorvToast';
import { PluginNavigator } from '@norvane/ui/src/plugin/PluginNavigator';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { pages } from '../../root/pages';
import { QXAuthenticationSource } from '../../shell/authentication/Question';
import { unbindEmail, unbindMobile } from '../../shell/authentication/unbind';
import { useAuth } from '../../shell/authentication/useAuth';
import type { ProfileRoutes } from '../../shell/routes';
import { useInfoStore } from '../../shell/user/useInfoStore';

const cloud = cloudOf(parameters.world);

/** Stands for the page on which users see what is linked. */
function Contacts() {
  const { startAuth } = useAuth();
  const { mobile, email } = useInfoStore();
  const { UnBindEmail, UnBindMobile } = QXAuthenticationSource;
  return (
    <>
      <Text
        onPress={() => startAuth({ source: UnBindMobile, finish: unbindMobile })}
      >{`Phone ${mobile}`}</Text>
      <Text onPress={() => startAuth({ source: UnBindEmail, finish: unbindEmail })}>{`Mail ${email}`}</Text>
    </>
  );
}

test('a contact goes after a proof, once, and the user is back where they began', async () => {
  startSession(await cloud.signIn('charlie@example.com', 'US'));
  draw(
    <View style={{ height: 844 }}>
      <PluginProviders>
        <PluginNavigator<ProfileRoutes>
          first="QXProfileDetail"
          pages={{ ...pages, QXProfileDetail: Contacts }}
          screenOptions={{ headerShown: false }}
        >
          <CorvToast />
        </PluginNavigator>
      </PluginProviders>
    </View>,
  );
  await page.getByText('Mail ').click();
  await page.getByRole('button', { name: 'Password Verification' }).click();
  await page.getByLabelText('Enter password').fill('Passw0rd1');
  await cloud.answer({ path: '/api/v4/user/account/email/unbind', status: 0 });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.element(page.getByText('Network unavailable').last()).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.element(page.getByText('Unlinked successfully.').last()).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'OK' })).toBeDisabled();
  await expect.element(page.getByText('Mail undefined')).toBeVisible();
  await expect.element(page.getByText('Phone 2025550123')).toBeVisible();
  expect(await cloud.requests('/api/v4/user/account/email/unbind')).toHaveLength(2);
});
