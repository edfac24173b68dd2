import { Text } from '@norvane/sdk/src/common/Text';
import type { HostEventName } from '@norvane/sdk/src/host/hostEvents';
import { useEffect, useState } from 'react';
import { Animated, DeviceEventEmitter } from 'react-native';
import { useCollapsibleHeaderContainerStore } from '../navigation/useCollapsibleHeaderContainerStore';
import { useIsPageInFront } from '../navigation/useIsPageInFront';
import { useTypedNavigation } from '../navigation/useTypedNavigation';
import { NavigationBarType } from '../page/barProps';
import { NavigationBar } from '../page/NavigationBar';
import { spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { goBackOrLeave } from './goBackOrLeave';

interface Props {
  hasHeader?: boolean;
  /** Shown to developers alone. */
  error: unknown;
  drawAgain: () => void;
}

/** What the phone app tells when somebody comes back to a plug-in, such as one in a tab. */
const appearances: HostEventName[] = ['MessageCenterWillAppear', 'QXProfilePluginViewWillAppearEvent'];

const opaque = new Animated.Value(1);

/**
 * Stands in for a page that can't be drawn, with the way back. The page is drawn again when somebody comes back to it,
 * or wants to go back where no page is below it.
 */
export function FailedPage({ hasHeader, error, drawAgain }: Props) {
  const navigation = useTypedNavigation();
  const colors = useUIThemeStore(store => store.theme.colors);
  const leave = useCollapsibleHeaderContainerStore(store => store.goBack);
  const isInFront = useIsPageInFront();
  const [wasInFront] = useState(isInFront);
  useEffect(() => {
    if (isInFront !== wasInFront) drawAgain();
  }, [isInFront, wasInFront, drawAgain]);
  useEffect(() => {
    const heard = appearances.map(event => DeviceEventEmitter.addListener(event, drawAgain));
    return () => {
      for (const subscription of heard) subscription.remove();
    };
  }, [drawAgain]);

  const redrawAndLeave = () => {
    drawAgain();
    leave?.(navigation);
  };
  return (
    <>
      {!hasHeader && (
        <NavigationBar
          type={NavigationBarType.Standard}
          titleOpacity={opaque}
          titleRepeated={false}
          onPressBack={{ onPress: () => goBackOrLeave(navigation, redrawAndLeave) }}
        />
      )}
      {__DEV__ && (
        <Text style={{ margin: spacing.spacing_20, color: colors.Functional.Red }}>{String(error)}</Text>
      )}
    </>
  );
}
