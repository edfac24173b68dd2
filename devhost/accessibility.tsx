import type { ComponentProps } from 'react';
import * as Web from 'react-native-web';

interface Spoken {
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: string;
  tabIndex?: number;
}

/**
 * A phone's screen reader finds whatever has a label, and leaves out what isn't `accessible`. A browser's goes by
 * roles and by the order of the Tab key.
 */
function forBrowsers<Props extends Spoken>(props: Props, role: string): Props {
  if (props.accessible === false) return { tabIndex: -1, ...props, accessibilityRole: 'none' };
  return props.accessibilityLabel ? { accessibilityRole: role, ...props } : props;
}

export const View = (props: ComponentProps<typeof Web.View>) => <Web.View {...forBrowsers(props, 'group')} />;

export const Pressable = (props: ComponentProps<typeof Web.Pressable>) => (
  <Web.Pressable {...forBrowsers(props, 'button')} />
);

export const TouchableOpacity = (props: ComponentProps<typeof Web.TouchableOpacity>) => (
  <Web.TouchableOpacity {...forBrowsers(props, 'button')} />
);
