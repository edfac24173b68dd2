import { draw } from '@norvane/devhost/testing/draw';
import { AppRegistry } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Text } from '../index';
import { ConfigLoader } from '../ui/ConfigLoader';
import { withNavBar } from '../ui/screen/withNavBar';
import { StyleLib } from '../ui/style/StyleLib';
import { type DevicePageProps, registerDevicePlugin } from './registerDevicePlugin';

const look = () => `${StyleLib.theme} ${ConfigLoader.currentLang}`;

const Lamp = ({ navigation }: DevicePageProps) => (
  <Text onPress={() => navigation.navigate('Timer', { id: 7 })}>{`Lamp ${look()}`}</Text>
);
const Timer = ({ route }: DevicePageProps) => (
  <Text>{`Timer ${(route.params as { id: number }).id} ${look()}`}</Text>
);

test('the pages of a device follow the phone app, also those below another one', async () => {
  const sees = (text: string) => expect.element(page.getByText(text)).toBeVisible();
  registerDevicePlugin('Lamp', { Lamp: withNavBar(Lamp), Timer: withNavBar(Timer) });
  const rootTag = draw(null).page.appendChild(document.createElement('div'));
  AppRegistry.runApplication('Lamp', { rootTag, initialProps: { colorMode: 'light' } });

  await page.getByText('Lamp light en').click();
  await sees('Timer 7 light en');
  window.host.emit('themeDidChange', { colorScheme: 'dark' });
  await sees('Timer 7 dark en');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await sees('Lamp dark en');
});
