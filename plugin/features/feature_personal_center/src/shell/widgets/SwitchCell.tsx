import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { QXSwitch, type SwitchProps } from '@norvane/ui/src/controls/QXSwitch';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rowPlace } from '../rowPlace';
import { localizationStrings } from '../strings/localizationStrings';
import { useColors } from '../theme/ThemeStore';

interface Props {
  title: string;
  explanation?: string;
  /** Stands before the texts. */
  picture?: ReactNode;
  /** Follows the title. */
  afterTitle?: ReactNode;
  /** Undefined until it is known, and null when it can't be read: then it can't be changed, and null says so. */
  isOn: boolean | undefined | null;
  /** Gets the new state. The switch moves only when `isOn` changes. */
  onToggle: (isOn: boolean) => void;
  /** The place in the group, from 0, and how many switches that has: both are spoken. */
  index?: number;
  count?: number;
  /** Those of the settings unless given. */
  switchColors?: Pick<SwitchProps, 'onColor' | 'offColor'>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** A setting that is on or off. The label of its switch has all texts of the row. */
export function SwitchCell({ title, picture, afterTitle, isOn, onToggle, index, count, ...props }: Props) {
  const { pageMainTextColor, pageSubTextColor, mainBlue, switchOff } = useColors();
  const texts = useTexts(localizationStrings);
  const state = isOn ? texts.a11y_switch_selected : texts.a11y_switch_unselect;
  const explanation = [props.explanation, isOn === null && texts.u_setting_unreadable]
    .filter(Boolean)
    .join('\n');
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));
  return (
    <View style={[styles.row, props.rowStyle]}>
      {picture}
      <View style={fills}>
        <View style={styles.line}>
          <Text
            // Screen readers read what follows the title before the switch, so they need the title first.
            aria-hidden={!afterTitle}
            style={[textStyle.body1Regular, shrinks, { color: pageMainTextColor }]}
          >
            {title}
          </Text>
          {afterTitle}
        </View>
        {explanation ? (
          <Text aria-hidden style={[textStyle.body2Regular, { color: pageSubTextColor }]}>
            {explanation}
          </Text>
        ) : null}
      </View>
      <QXSwitch
        value={isOn ?? false}
        onValueChange={{ onValueChange: onToggle, clickEvent: null }}
        {...(props.switchColors ?? { onColor: mainBlue, offColor: switchOff })}
        disabled={typeof isOn !== 'boolean'}
        accessibilityLabel={[title, explanation, state, rowPlace(texts, index, count)]
          .filter(Boolean)
          .join(' ')}
      />
    </View>
  );
}

const fills = { flex: 1 };
const shrinks = { flexShrink: 1 };

const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    row: { flexDirection, alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 16 },
    line: { flexDirection, alignItems: 'center', gap: 6 },
  }) as const;
