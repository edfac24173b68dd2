import { draw } from '@norvane/devhost/testing/draw';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useState } from 'react';
import { AppRegistry } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { hostGlobals } from '../host/hostGlobals';
import { Text } from '../index';
import { ConfigLoader } from '../ui/ConfigLoader';
import { withNavBar } from '../ui/screen/withNavBar';
import { StyleLib } from '../ui/style/StyleLib';
import { type DevicePageProps, registerDevicePlugin } from './registerDevicePlugin';
import { useDevice } from './useDevice';

const look = () => `${StyleLib.theme} ${ConfigLoader.currentLang}`;

const Lamp = ({ navigation }: DevicePageProps) => (
  <Text onPress={() => navigation.navigate('Timer', { id: 7 })}>{`Lamp ${look()}`}</Text>
);
const Timer = ({ route }: DevicePageProps) => (
  <Text>{`Timer ${(route.params as { id: number }).id} ${look()}`}</Text>
);

const sees = (text: string) => expect.element(page.getByText(text)).toBeVisible();

function open(name: string) {
  const rootTag = draw(null).page.appendChild(document.createElement('div'));
  AppRegistry.runApplication(name, { rootTag, initialProps: { colorMode: 'light' } });
}

test('the pages of a device follow the phone app, also those below another one', async () => {
  registerDevicePlugin('Lamp', { Lamp: withNavBar(Lamp), Timer: withNavBar(Timer) });
  open('Lamp');

  await page.getByText('Lamp light en').click();
  await sees('Timer 7 light en');
  window.host.emit('themeDidChange', { colorScheme: 'dark' });
  await sees('Timer 7 dark en');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await sees('Lamp dark en');
  useToastStore.getState().showToastLong('Saved');
  await sees('Saved');
});

const Power = () => <Text>{`Power ${useDevice().dps?.[202]}`}</Text>;

function Tabs() {
  const [tab, open] = useState('Now');
  return (
    <>
      {['Now', 'Timers', 'Later'].map(name => (
        <Text key={name} onPress={() => open(name)}>
          {name}
        </Text>
      ))}
      {tab === 'Timers' ? <Text>No timers</Text> : <Power key={tab} />}
    </>
  );
}

test('the values of a device stay, and stay up to date, while no tab shows them', async () => {
  const { answer, calls, emit, setOnline } = window.host;
  hostGlobals.deviceId = 'lamp-1';
  answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', { devices: [{ duid: 'lamp-1' }] });
  answer('QXPluginDevice', 'subscription', null);
  answer('QXPluginDevice', 'loadDps', { 202: 1 });
  registerDevicePlugin('Tabs', { Tabs });
  open('Tabs');
  await sees('Power 1');

  answer('QXPluginDevice', 'loadDps', new Promise(() => {}));
  await page.getByText('Later').click();
  await sees('Power 1');
  await page.getByText('Timers').click();
  await sees('No timers');
  emit('QXDeviceDpsUpdateEvent', { 202: 2 });
  await page.getByText('Now').click();
  await sees('Power 2');

  await page.getByText('Timers').click();
  await sees('No timers');
  answer('QXPluginDevice', 'loadDps', { 202: 3 });
  setOnline(false);
  setOnline(true);
  await page.getByText('Now').click();
  await sees('Power 3');
  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'));
  answer('QXPluginDevice', 'loadDps', { 202: 4 });
  comeBack();
  await sees('Power 4');
  expect(calls.filter(({ method }) => method === 'subscription')).toHaveLength(1);
});
