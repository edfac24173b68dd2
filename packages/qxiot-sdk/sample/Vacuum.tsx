import { useDarkModeStore } from '@norvane/sdk/src/common/DarkModeStore';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import { homeIn } from '@norvane/sdk/src/devices/homeIn';
import { type DataPoints, QXPluginDevice } from '@norvane/sdk/src/host/QXPluginDevice';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { PluginProviders } from '@norvane/ui/src/plugin/PluginProviders';
import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { UISDKInit } from '@norvane/ui/src/UISDKInit';
import { DevicePluginHostFacade } from '@qxplugin/qxiot-sdk/src/DevicePluginHostFacade';
import { hostGlobals } from '@qxplugin/qxiot-sdk/src/host/hostGlobals';
import { PluginHostFacade } from '@qxplugin/qxiot-sdk/src/PluginHostFacade';
import {
  ConfigLoader,
  type NavBarPageProps,
  SettingListItemView,
  StyleLib,
  withNavBar,
} from '@qxplugin/qxiot-sdk/src/ui/QXPluginUIKitIndex';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

/** The data point that is 1 while the device cleans. */
const cleaning = '201';

const localizationStrings = localizedStringSet({
  'zh-Hans': () => ({ clean: '清扫' }),
  en: () => ({ clean: 'Clean' }),
});

ConfigLoader.setLangChecker(() => useLanguageStore.getState().language);

/** Connects the phone app with the device. Its local key stands in the list of the user's devices. */
async function connect() {
  const home = homeIn(await getFeatureCacheService().loadHomeDevices());
  const devices = [...(home?.devices ?? []), ...(home?.receivedDevices ?? [])];
  const device = devices.find(({ duid }) => duid === hostGlobals.deviceId);
  if (!device) throw new Error('The user has no such device');
  await QXPluginDevice?.subscription(device.duid, device.localKey ?? '');
  return device;
}

function Page({ navbar }: NavBarPageProps) {
  const texts = useTexts(localizationStrings);
  const [dps, setDps] = useState<DataPoints>();

  useEffect(() => {
    // An update names only what has changed.
    const hear = (changed: unknown) => setDps(known => ({ ...known, ...(changed as DataPoints) }));
    PluginHostFacade.addDpsChangeListener(hear);
    tellHost(async () => {
      navbar.setParams({ title: (await connect()).name });
      const loaded = await PluginHostFacade.loadDps();
      setDps(heard => ({ ...loaded, ...heard }));
    });
    return () => PluginHostFacade.removeDpsChangeListener(hear);
  }, [navbar]);

  const clean = (isOn: boolean) => tellHost(() => PluginHostFacade.publishDps({ [cleaning]: isOn ? 1 : 0 }));
  return (
    <View style={{ flex: 1, backgroundColor: StyleLib.color.system.background.component }}>
      <SettingListItemView
        title={texts.clean}
        enabled={dps !== undefined}
        shouldShowSwitch
        switchOn={dps?.[cleaning] === 1}
        switchValueChanged={clean}
      />
    </View>
  );
}

const FirstPage = withNavBar(Page, { onPressLeft: DevicePluginHostFacade.closeCurrentPage });

function Vacuum() {
  UISDKInit();
  const isDark = useDarkModeStore(store => store.isDarkMode);
  StyleLib.setTheme(isDark ? 'dark' : 'light');
  return <FirstPage />;
}

registerPlugin('Vacuum', ({ colorMode }: { colorMode?: string }) => (
  <PluginProviders colorMode={colorMode}>
    <Vacuum />
  </PluginProviders>
));
