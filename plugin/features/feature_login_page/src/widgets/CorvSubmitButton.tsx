import { Text } from '@norvane/sdk/src/common/Text';
import { SafeTouchableOpacity } from '@norvane/sdk/src/common/touchables';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCorvPageStyles } from './useCorvPageStyles';

interface Props {
  title: string;
  btnDisable?: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onBtnClick(): void;
  onLayout?(event: LayoutChangeEvent): void;
}

/** The page's main button. */
export function CorvSubmitButton(props: Props) {
  const { btnContrast, btnContrastText } = useCorvPageStyles();
  return <SubmitButton {...props} buttonStyle={btnContrast} titleStyle={btnContrastText} />;
}

/** The outlined button beside it. */
export function CorvStrokeSubmitButton(props: Omit<Props, 'accessibilityLabel' | 'onLayout'>) {
  const { btnStrokeBg, btnStrokeText } = useCorvPageStyles();
  return <SubmitButton {...props} buttonStyle={btnStrokeBg} titleStyle={btnStrokeText} />;
}

function SubmitButton(props: Props & { buttonStyle: object; titleStyle: object }) {
  const { title, btnDisable = false, accessibilityLabel = title } = props;
  return (
    <View style={[btnDisable && styles.disabled, props.layoutStyle]} onLayout={props.onLayout}>
      <SafeTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ disabled: btnDisable }}
        disabled={btnDisable}
        style={props.buttonStyle}
        onPress={props.onBtnClick}
      >
        <Text numberOfLines={1} style={[props.titleStyle, styles.title]}>
          {title}
        </Text>
      </SafeTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  title: { width: '100%', paddingHorizontal: 16, textAlign: 'center' },
});
