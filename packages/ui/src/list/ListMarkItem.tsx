import { ChoiceMark, type ChoiceMarkProps, MarkColor } from '../controls/ChoiceMark';
import { choiceRow, leftToTheRow } from './choiceRow';
import { ListItemStyle } from './getListItemStyle';
import { ListItem, type RowKind } from './ListItem';
import type { ListItemProps } from './ListItemProps';
import { useRowStyles } from './useRowStyles';

interface ListMarkItemProps extends ListItemProps, RowKind {
  mark: ChoiceMarkProps;
  /** True puts the mark before the title, where other rows have a picture. */
  isInFront?: boolean;
}

/** A row with a radio button or a checkbox. Pressing anywhere on the row changes it. */
export function ListMarkItem({ mark, isInFront = false, ...props }: ListMarkItemProps) {
  const styles = useRowStyles();
  const place = isInFront
    ? [styles.frontControl, mark.kind === 'checkbox' && styles.frontCheckbox]
    : styles.trailingControl;
  const { color = MarkColor.Black } = mark;
  // Callers outside may pass an unknown colour. Then there is no mark.
  const control = Object.values(MarkColor).includes(color) && (
    <ChoiceMark
      {...mark}
      color={color}
      containerStyle={[place, mark.containerStyle]}
      accessibilityProps={leftToTheRow(mark.accessibilityProps)}
    />
  );
  const row = choiceRow(mark.kind, {
    ...mark.onPress,
    isOn: mark.selected,
    disabled: mark.disabled,
    label: mark.label,
  });
  return isInFront ? (
    <ListItem {...props} {...row} layouts={withoutPicture} front={control} />
  ) : (
    <ListItem {...props} {...row} trailing={control} />
  );
}

const withoutPicture = [ListItemStyle.Standard, ListItemStyle.WithExplain];
