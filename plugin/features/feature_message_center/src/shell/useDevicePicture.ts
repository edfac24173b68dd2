import type { ListItemProps } from '@norvane/ui/src/list/ListItemProps';
import { borderRadius } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';

/**
 * The picture before a device's name, on a grey tile. Without an address only the tile is shown. There always is an
 * `iconSource`, because the kit's photo rows show nothing at all without one.
 */
export function useDevicePicture(address: string): Pick<ListItemProps, 'iconSource' | 'iconStyle'> {
  const backgroundColor = useUIThemeStore(store => store.theme.colors.Fills.Quaternary);
  return {
    iconSource: address ? { uri: address } : {},
    iconStyle: { backgroundColor, borderRadius: borderRadius.radius_10 },
  };
}
