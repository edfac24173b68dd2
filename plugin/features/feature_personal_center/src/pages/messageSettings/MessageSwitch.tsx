import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { ComponentProps } from 'react';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { SwitchCell } from '../../shell/widgets/SwitchCell';

interface Props extends ComponentProps<typeof SwitchCell> {
  /** The place in the group, from 0, and how many switches that has: both are spoken. */
  index: number;
  count: number;
}

export function MessageSwitch({ index, count, ...props }: Props) {
  const texts = useTexts(localizationStrings);
  const state = props.isOn ? texts.a11y_switch_selected : texts.a11y_switch_unselect;
  const place = texts.a11y_list_accessibility_label
    .replace('%i', String(index + 1))
    .replace('%i', String(count));
  return <SwitchCell {...props} accessibilityLabel={`${props.title} ${state} ${place}`} />;
}
