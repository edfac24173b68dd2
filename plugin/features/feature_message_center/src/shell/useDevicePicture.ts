import type { ListItemProps } from '@norvane/ui/src/list/ListItemProps';
import { borderRadius } from '@norvane/ui/src/theme/scales';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';

/**
 * The picture before the name of a device, on a tile that stands alone until there is one. It always has a source: the
 * kit's photo rows would leave out a row without, name and all.
 */
export function useDevicePicture(address: string): Pick<ListItemProps, 'iconSource' | 'iconStyle'> {
  const backgroundColor = useUIThemeStore(store => store.theme.colors.Fills.Quaternary);
  return {
    iconSource: address ? { uri: address } : {},
    iconStyle: { backgroundColor, borderRadius: borderRadius.radius_10 },
  };
}
