/*
 * Shows one switch that reads and changes the data saver of the phone app. The switch is described
 * once by the names of its two host methods, and useHostSwitch turns that description into the
 * current state and a function to change it.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { hostSwitch, useHostSwitch } from '../../shell/host/useHostSwitch';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { PageBody } from '../../shell/widgets/PageBody';
import { SwitchCell } from '../../shell/widgets/SwitchCell';

/**
 * Defined outside the component, so reopening the page uses the same switch object and not a new
 * one.
 */
const dataSaver = hostSwitch({
  tag: 'QXNetSetting',
  read: 'getNetDataPackageProtect',
  write: 'setNetDataPackageProtect',
});

/** Whether the phone app may use mobile data to keep what it shows up to date. */
export const DataSaverPage: Page<ProfileRoutes, 'QXNetSetting'> = () => {
  const texts = useTexts(localizationStrings);
  const { isOn, turn } = useHostSwitch(dataSaver);
  return (
    <PageBody>
      <CellGroup>
        <SwitchCell
          title={texts.u_traffic_protection}
          explanation={texts.u_traffic_protection_tips}
          isOn={isOn}
          onToggle={turn}
        />
      </CellGroup>
    </PageBody>
  );
};
