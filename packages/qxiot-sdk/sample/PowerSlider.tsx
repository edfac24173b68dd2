/*
 * Shows a slider from 1 to 4 and publishes its value when the user lets go. The choice covers the
 * device's own value until its publishing has settled, whether it succeeded or failed; after that
 * the slider follows `dps` again.
 */
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { PluginHostFacade } from '@qxplugin/qxiot-sdk/src/PluginHostFacade';
import { useDevice } from '@qxplugin/qxiot-sdk/src/plugin/useDevice';
import { Slider } from '@qxplugin/qxiot-sdk/src/ui/controls/Slider';
import { useState } from 'react';

/** The data point for how strongly the device cleans. */
const power = '202';

export function PowerSlider() {
  const { dps } = useDevice();
  // Undefined means that no choice is waiting, so the device's value counts, or 1 as long as none
  // is known.
  const [chosen, setChosen] = useState<number>();

  const publish = (value: number) => {
    setChosen(value);
    // Somebody may have moved it again meanwhile.
    const answered = () => setChosen(latest => (latest === value ? undefined : latest));
    tellHost(() => PluginHostFacade.publishDps({ [power]: value }).finally(answered));
  };
  return (
    <Slider
      min={1}
      max={4}
      step={1}
      value={chosen ?? Number(dps?.[power] ?? 1)}
      onSliderComplete={publish}
      containerStyle={{ marginHorizontal: 20 }}
    />
  );
}
