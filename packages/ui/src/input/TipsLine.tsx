import { Text } from '@norvane/sdk/src/common/Text';
import { useSpokenError } from '@norvane/sdk/src/common/useSpokenError';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';

export interface TipsLineProps {
  tips?: string;
  /** Shown instead of the tips. */
  errorTips?: string;
  tipsTextStyle?: StyleProp<TextStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
}

/** The help or error text below a field. It takes its room even while it is empty. Screen readers announce errors. */
export function TipsLine({ tips, errorTips, tipsTextStyle, errorTextStyle }: TipsLineProps) {
  const colors = useUIThemeStore(state => state.theme.colors);
  const text = errorTips || tips;
  const spoken = useSpokenError(errorTips);
  return (
    <Text
      {...spoken}
      accessible={Boolean(text)}
      style={[
        styles.line,
        errorTips
          ? [{ color: colors.Functional.Red }, errorTextStyle]
          : [{ color: colors.Labels.Tertiary }, tipsTextStyle],
      ]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {
    ...textStyle.caption1Regular,
    minHeight: textStyle.caption1Regular.lineHeight,
    flexGrow: 1,
    flexShrink: 1,
  },
});
