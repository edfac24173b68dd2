import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getApiLevel } from '../../shell/host/getApiLevel';
import { useImages } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';

/** Phone apps from this level on know the list of plug-ins. */
const levelOfPluginList = 10044;

/** Five taps open the list of plug-ins, for testers who know. They may be fast, so they aren't taken for double taps. */
export function AboutLogo() {
  const { aboutLogo } = useImages();
  const { navigate } = useProfileNavigation();
  const taps = useRef(0);
  const countTap = async () => {
    if ((await getApiLevel()) < levelOfPluginList) return;
    taps.current += 1;
    if (taps.current < 5) return;
    taps.current = 0;
    navigate('QXPluginListPage');
  };
  return (
    <SafePressable accessible={false} tabIndex={-1} onPress={countTap}>
      <Image source={aboutLogo} style={styles.logo} />
    </SafePressable>
  );
}

const styles = StyleSheet.create({ logo: { width: 64, height: 64 } });
