/*
 * Fills the room of a device list with either the spinner or a centred text. The caller decides
 * when the list is empty, and `isLoading` alone chooses between the two.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { StyleSheet, View } from 'react-native';
import { localizationStrings } from '../strings/localizationStrings';
import { useColors } from '../theme/ThemeStore';
import { LoadingAnimationOverlay } from './LoadingAnimationOverlay';

/** Shown in place of a list of devices: that it loads, or that there are none. */
export function NoDevices({ isLoading }: { isLoading: boolean }) {
  const { u_no_device } = useTexts(localizationStrings);
  const { pageSubTextColor } = useColors();
  return (
    <View style={styles.page}>
      {isLoading ? (
        <LoadingAnimationOverlay />
      ) : (
        <Text style={[textStyle.body1Regular, { color: pageSubTextColor }]}>{u_no_device}</Text>
      )}
    </View>
  );
}

/**
 * The spinner is positioned absolutely and adds no height, so `flex` has to give this view its
 * size.
 */
const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
