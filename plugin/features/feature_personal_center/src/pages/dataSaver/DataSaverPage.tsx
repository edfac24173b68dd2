import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { PageBody } from '../../shell/widgets/PageBody';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import { useDataSaver } from './useDataSaver';

/** Whether the phone app may use mobile data to keep what it shows up to date. */
export const DataSaverPage: Page<ProfileRoutes, 'QXNetSetting'> = () => {
  const texts = useTexts(localizationStrings);
  const { isOn, turn } = useDataSaver();
  const title = texts.u_traffic_protection;
  const explanation = texts.u_traffic_protection_tips;
  return (
    <PageBody>
      <CellGroup>
        <SwitchCell
          title={title}
          explanation={isOn === null ? `${explanation}\n${texts.u_setting_unreadable}` : explanation}
          isOn={isOn ?? false}
          disabled={typeof isOn !== 'boolean'}
          onToggle={turn}
        />
      </CellGroup>
    </PageBody>
  );
};
