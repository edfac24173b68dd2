/*
 * Registers a plug-in whose first page has one switch for cleaning. The switch keeps no state of
 * its own: turning it publishes a data point, and the page shows what `dps` holds, so changes that
 * the device makes by itself appear in the same way.
 */
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { localizedStringSet } from '@norvane/sdk/src/strings/LocalizedStringSet';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { PluginHostFacade } from '@qxplugin/qxiot-sdk/src/PluginHostFacade';
import { registerDevicePlugin } from '@qxplugin/qxiot-sdk/src/plugin/registerDevicePlugin';
import { useDevice } from '@qxplugin/qxiot-sdk/src/plugin/useDevice';
import {
  type NavBarPageProps,
  SettingListItemView,
  StyleLib,
  withNavBar,
} from '@qxplugin/qxiot-sdk/src/ui/QXPluginUIKitIndex';
import { useEffect } from 'react';
import { View } from 'react-native';

/** The data point that is 1 while the device cleans. */
const cleaning = '201';

const localizationStrings = localizedStringSet({
  en: () => ({ clean: 'Clean' }),
  de: () => ({ clean: 'Reinigen' }),
});

function Page({ navbar }: NavBarPageProps) {
  const texts = useTexts(localizationStrings);
  const { device, dps } = useDevice();
  // The title is set after rendering, and again when the device changes; it is empty while there
  // is no device.
  useEffect(() => navbar.setParams({ title: device?.name ?? '' }), [navbar, device]);

  // The data point takes numbers, so on is sent as 1 and off as 0. Any other value, or none, shows
  // the switch as off.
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

registerDevicePlugin('Vacuum', { FirstPage: withNavBar(Page) });
