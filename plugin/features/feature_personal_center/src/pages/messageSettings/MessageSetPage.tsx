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
import { NotificationTip } from './NotificationTip';
import { RecommendationHelp } from './RecommendationHelp';
import { useMessageSettings } from './useMessageSettings';

/** Which messages the phone shows. */
export const MessageSetPage: Page<ProfileRoutes, 'QXMessageSet'> = () => {
  const texts = useTexts(localizationStrings);
  const home = useDevices();
  const { messages, recommendation } = useMessageSettings(home);
  const switches = [
    {
      title: 'u_system_message',
      isOn: messages.value?.systemSwitch,
      onToggle: (isOn: boolean) => messages.choose({ about: 'system', isOn }),
    },
    {
      title: 'u_share_message',
      isOn: messages.value?.shareSwitch,
      onToggle: (isOn: boolean) => messages.choose({ about: 'share', isOn }),
    },
    {
      title: 'u_product_service_recommendation',
      afterTitle: <RecommendationHelp />,
      isOn: recommendation.value,
      onToggle: recommendation.choose,
    },
  ] as const;
  return (
    <>
      <PageBody>
        <NotificationTip />
        <DeviceSwitches
          devices={home.devices}
          muted={messages.value?.forbiddenDeviceDuids}
          onChoose={messages.choose}
        />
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
      {(home.loading || messages.isBusy || recommendation.isBusy) && <LoadingAnimationOverlay />}
    </>
  );
};
