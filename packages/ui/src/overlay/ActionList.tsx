import { Fragment, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ListGroup } from '../list/ListGroup';
import { spacing } from '../theme/scales';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import type { PressCallback } from '../touchables/PressCallback';
import type { WithOwnFields } from '../WithOwnFields';
import type { SheetActionItem } from './SheetActionItem';

export interface ActionListProps {
  actionItems?: WithOwnFields<SheetActionItem>[];
  /** Called with the index of the pressed row. The marks only change when the caller passes new items. */
  actionCallback?: (index: number) => void;
  actionStyle?: StyleProp<TextStyle>;
  actionContainerStyle?: StyleProp<ViewStyle>;
}

/** The props that all rows get, whichever mark they have. */
interface RowProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  listItemIndex: number;
  listNumber: number;
  listItemStyle: ViewStyle;
}

type RenderRow = (item: SheetActionItem, row: RowProps, press?: PressCallback) => ReactNode;

/** The rows of a sheet. */
export function ActionList({
  actionItems = [],
  actionCallback,
  actionStyle,
  actionContainerStyle,
  renderRow,
}: ActionListProps & { renderRow: RenderRow }) {
  const backgroundColor = useUIThemeStore(state => state.theme.colors.BackgroundsElevated.Primary);
  if (actionItems.length === 0) return null;
  return (
    <ListGroup style={[{ marginHorizontal: spacing.spacing_28, backgroundColor }, actionContainerStyle]}>
      {actionItems.map((item, index) => {
        const row = {
          title: item.text,
          titleStyle: actionStyle,
          listItemIndex: index,
          listNumber: actionItems.length,
          listItemStyle: { paddingHorizontal: 0, backgroundColor },
        };
        const press = actionCallback && { onPress: () => actionCallback(index), clickEvent: item.clickEvent };
        // biome-ignore lint/suspicious/noArrayIndexKey: texts can be equal, and change with the language
        return <Fragment key={index}>{renderRow(item, row, press)}</Fragment>;
      })}
    </ListGroup>
  );
}
