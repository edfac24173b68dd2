import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import type { QXOtaFirmwareModel } from '@norvane/sdk/src/firmware/QXOtaFirmwareModel';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../shell/theme/ThemeStore';
import { PageBody } from '../../shell/widgets/PageBody';
import { useRoomBelow } from '../../shell/widgets/useRoomBelow';
import { AutoUpdateRow } from './AutoUpdateRow';
import { FirmwareDialogs } from './FirmwareDialogs';
import { firewareDetailStore } from './firewareDetailStore';
import { checkESimAnsStartUpdate } from './startUpdate';
import { UpgradeProgressButton } from './UpgradeProgressButton';
import { useFirmwareUpdate } from './useFirmwareUpdate';

/** The firmware that a device has, the one that it could have, and the way there. */
export function DeviceFirmware({ device }: { device: QXOtaFirmwareModel }) {
  const texts = useTexts(localizationStrings);
  const { pageBackgroundColor, pageMainTextColor, pageMainLightTextColor, component } = useColors();
  const paddingBottom = useRoomBelow(34);
  const styles = useRTLCommonStyles(layout('left'), layout('right'));
  const { step, progress, newest, isDealer, hasFailed } = useFirmwareUpdate(device);
  const failure = step === 'unknown' && hasFailed ? texts.network_error : undefined;
  const spoken = useSpokenError(failure);
  const isOffered = newest.updatable;
  // The list offered an update and the cloud no longer does: then its answer names the version that is installed.
  const settled = device.getUpdatable() && !isOffered ? newest.version : '';
  const current = newest.currentVersion || settled || device.getCurrentVersion();
  // The device's own notes are about the version that the list knew.
  const isOfList = (isOffered ? newest.version : current) === device.getLastVersion();
  const notes = newest.desc || (isOfList ? device.getUpdatableDesc() : '');
  const hasUpdate = !['unknown', 'offline', 'upToDate'].includes(step);
  const small = [textStyle.caption1Regular, { color: pageMainLightTextColor }];

  const press = () => {
    if (isDealer && !isOffered) firewareDetailStore.setState({ question: 'forceUpdate' });
    else checkESimAnsStartUpdate(device);
  };

  return (
    <View style={[frame.page, { backgroundColor: pageBackgroundColor }]}>
      <PageBody>
        <CurrentVersion version={current} />
        {device.isSupportSilentOta() && <AutoUpdateRow device={device} />}
        <View style={styles.details}>
          {isOffered && (
            <>
              <Text
                style={[textStyle.subheadline3Bold, frame.latest, styles.text, { color: pageMainTextColor }]}
              >
                {`${texts.u_version_latest} V${newest.version}`}
              </Text>
              <Text style={[small, frame.invitation, styles.text]}>{texts.u_want_to_update}</Text>
            </>
          )}
          <Text style={[textStyle.body2Regular, styles.text, frame.notes, { color: pageMainTextColor }]}>
            {notes}
          </Text>
        </View>
      </PageBody>
      <View style={{ paddingBottom }}>
        {isDealer && device.getOnline() && !device.getUpdatable() && (
          <Text style={[small, frame.hint, frame.alreadyLatest]}>{texts.u_already_latest}</Text>
        )}
        {hasUpdate && (
          <Text
            numberOfLines={2}
            style={[textStyle.subheadline3Regular_h12x, frame.hint, { color: component.level5 }]}
          >
            {texts.u_device_unavailable_tip}
          </Text>
        )}
        {step === 'unknown' ? (
          <Text {...spoken} style={[textStyle.body2Regular, frame.hint, { color: pageMainTextColor }]}>
            {failure}
          </Text>
        ) : (
          <UpgradeProgressButton step={step} progress={progress} onPress={press} />
        )}
      </View>
      <FirmwareDialogs device={device} step={step} onRetry={press} />
    </View>
  );
}

/** Below this height, the large logo hides what a new version brings. */
const shortScreen = 700;
/** Below this one, which means on phones in landscape, so does the small one. */
const lowScreen = 480;

function CurrentVersion({ version }: { version: string }) {
  const { u_current_version } = useTexts(localizationStrings);
  const { fireUpdateLogo } = useImages();
  const { pageMainTextColor, pageMainLightTextColor } = useColors();
  const shown = version && `V${version}`;
  const { height } = useWindowDimensions();
  const hasLogo = height >= lowScreen;
  return (
    <View accessible accessibilityLabel={`${u_current_version} ${shown}`} style={frame.version}>
      {hasLogo && (
        <Image source={fireUpdateLogo} style={height < shortScreen ? frame.smallLogo : frame.logo} />
      )}
      <Text style={[textStyle.headline2Bold, hasLogo && frame.onLogo, { color: pageMainTextColor }]}>
        {shown}
      </Text>
      <Text style={[textStyle.caption1Regular, { color: pageMainLightTextColor }]}>{u_current_version}</Text>
    </View>
  );
}

const layout = (textAlign: 'left' | 'right') =>
  ({
    text: { textAlign },
    details: {
      marginTop: 16,
      marginLeft: textAlign === 'left' ? 24 : 16,
      marginRight: textAlign === 'left' ? 16 : 24,
    },
  }) as const;

const frame = StyleSheet.create({
  page: { flex: 1 },
  version: { alignItems: 'center', marginBottom: 24 },
  logo: { width: 240, height: 240 },
  smallLogo: { width: 144, height: 144 },
  onLogo: { marginTop: -24 },
  latest: { lineHeight: 19.6 },
  invitation: { marginTop: 4, lineHeight: 16.8 },
  notes: { marginTop: 24, lineHeight: 24 },
  alreadyLatest: { marginBottom: 24 },
  hint: { textAlign: 'center', marginTop: 12, marginHorizontal: 24 },
});
