import { ListIconItem } from '../list/ListIconItem';
import { borderRadius, spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import type { PressCallback } from '../touchables/PressCallback';
import { ActionList, type ActionListProps } from './ActionList';
import { SheetFrame, type SheetProps } from './SheetFrame';

interface SingleSelectBottomSheetProps extends SheetProps, ActionListProps {
  onPressClose?: PressCallback;
}

/** A sheet with tiles to choose from. A tap chooses at once. */
export function SingleSelectBottomSheet({ children, ...props }: SingleSelectBottomSheetProps) {
  const { colors, images } = useUIThemeStore(state => state.theme);
  const tile = {
    marginTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_24,
    paddingVertical: spacing.spacing_16,
    borderRadius: borderRadius.radius_28,
    backgroundColor: colors.Fills.Quaternary,
  };
  return (
    <SheetFrame {...props} top={spacing.spacing_20} gap={spacing.spacing_16}>
      <ActionList
        {...props}
        renderRow={({ iconSource, isSelected, clickEvent }, row, press) => (
          <ListIconItem
            {...row}
            listItemStyle={tile}
            iconSource={iconSource}
            trailingIconSource={isSelected ? images.ListIconSelected : undefined}
            onPress={() => press?.onPress?.()}
            clickEvent={clickEvent ?? { key: ClickEventID.single_select_bottom_sheet_list_item }}
          />
        )}
      />
      {children}
    </SheetFrame>
  );
}
