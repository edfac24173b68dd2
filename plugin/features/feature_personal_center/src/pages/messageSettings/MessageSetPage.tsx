import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useDevices } from '../../shell/devices/useDevices';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { PageBody } from '../../shell/widgets/PageBody';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import { DeviceSwitches } from './DeviceSwitches';
import { useMessageSwitches } from './messageSetStore';
import { NotificationTip } from './NotificationTip';
import { RecommendationHelp } from './RecommendationHelp';
import { useMessageSettings } from './useMessageSettings';

/** Which messages the phone shows. */
export const MessageSetPage: Page<ProfileRoutes, 'QXMessageSet'> = () => {
  const texts = useTexts(localizationStrings);
  const { systemSwitch, shareSwitch, serviceRecommendSwitch } = useMessageSwitches();
  const home = useDevices();
  const { isBusy, hasMessages, hasRecommendation, chooseMessages, agreeToRecommendation } =
    useMessageSettings(home);
  const switches = [
    {
      title: 'u_system_message',
      isOn: systemSwitch,
      disabled: !hasMessages,
      onToggle: (isOn: boolean) => chooseMessages({ about: 'system', isOn }),
    },
    {
      title: 'u_share_message',
      isOn: shareSwitch,
      disabled: !hasMessages,
      onToggle: (isOn: boolean) => chooseMessages({ about: 'share', isOn }),
    },
    {
      title: 'u_product_service_recommendation',
      afterTitle: <RecommendationHelp />,
      isOn: serviceRecommendSwitch,
      disabled: !hasRecommendation,
      onToggle: agreeToRecommendation,
    },
  ] as const;
  return (
    <>
      <PageBody>
        <NotificationTip />
        <DeviceSwitches devices={home.devices} disabled={!hasMessages} onChoose={chooseMessages} />
        <CellGroup>
          {switches.map((row, index) => (
            <SwitchCell
              key={row.title}
              {...row}
              title={texts[row.title]}
              index={index}
              count={switches.length}
            />
          ))}
        </CellGroup>
      </PageBody>
      {(home.loading || isBusy) && <LoadingAnimationOverlay />}
    </>
  );
};
