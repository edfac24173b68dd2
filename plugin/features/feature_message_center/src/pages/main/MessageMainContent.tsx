import { Text } from '@norvane/sdk/src/common/Text';
import { getMessageStateUseCase } from '@norvane/sdk/src/composition/getMessageStateUseCase';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useSpokenWait } from '@norvane/ui/src/feedback/useSpokenWait';
import { fontSize, spacing } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { MessageBuildInfo } from '../../shell/MessageBuildInfo';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { EmptyState } from '../../shell/widgets/EmptyState';
import { DeviceRow } from './DeviceRow';
import { MainPageHeadStickFragment } from './MainPageHeadStickFragment';
import { useMainPageViewModel } from './useMainPageViewModel';

/** The categories of messages, and the user's devices below them. */
export function MessageMainContent() {
  const { no_devices_available } = useTexts(localizationStrings);
  const { state, isInterDebug } = useMainPageViewModel(getMessageStateUseCase());
  const { hasNetwork } = state;
  const isLooking = hasNetwork && state.devices === undefined;
  const devices = (hasNetwork && state.devices) || [];
  return (
    // The same list is used with and without devices. Otherwise the header would be mounted again.
    <FlatList
      data={devices}
      keyExtractor={device => device.deviceId}
      renderItem={({ item, index }) => <DeviceRow device={item} index={index} count={devices.length} />}
      ListHeaderComponent={<MainPageHeadStickFragment state={state} />}
      ListEmptyComponent={
        isLooking ? (
          <Looking />
        ) : (
          <EmptyState
            isKnown={hasNetwork && state.devices !== null}
            text={no_devices_available}
            spaceAbove={spacing.spacing_50}
          />
        )
      }
      ListFooterComponent={
        <View style={[styles.end, devices.length > 0 && styles.belowDevices]}>
          {isInterDebug && devices.length > 0 ? <DebugFooter /> : null}
        </View>
      }
    />
  );
}

/** Shown while the phone app is loading the devices. */
function Looking() {
  const { Labels } = useUIThemeStore(store => store.theme.colors);
  return (
    <ActivityIndicator
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={useSpokenWait(true)}
      color={Labels.Quaternary}
      style={styles.looking}
    />
  );
}

function DebugFooter() {
  const { Labels } = useUIThemeStore(store => store.theme.colors);
  return (
    <Text style={[styles.version, { color: Labels.Tertiary }]}>version:{MessageBuildInfo.pluginVersion}</Text>
  );
}

const styles = StyleSheet.create({
  looking: { marginTop: spacing.spacing_50 },
  end: { paddingBottom: 80 },
  belowDevices: { paddingTop: spacing.spacing_20 },
  version: { fontSize: fontSize.fontSize_12, textAlign: 'center' },
});
