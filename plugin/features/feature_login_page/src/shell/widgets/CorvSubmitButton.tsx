import { Text } from '@norvane/sdk/src/common/Text';
import { SafeTouchableOpacity } from '@norvane/sdk/src/common/touchables';
import { submitUnlessBusy } from '@norvane/ui/src/feedback/submitUnlessBusy';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCorvPageStyles } from './useCorvPageStyles';

interface Props {
  title: string;
  btnDisable?: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onBtnClick(): void;
}

/** The page's main button. */
export function CorvSubmitButton(props: Props) {
  const { btnContrast, btnContrastText } = useCorvPageStyles();
  return <SubmitButton {...props} buttonStyle={btnContrast} titleStyle={btnContrastText} />;
}

/** The outlined button next to the main one. */
export function CorvStrokeSubmitButton(props: Omit<Props, 'accessibilityLabel'>) {
  const { btnStrokeBg, btnStrokeText } = useCorvPageStyles();
  return <SubmitButton {...props} buttonStyle={btnStrokeBg} titleStyle={btnStrokeText} />;
}

function SubmitButton(props: Props & { buttonStyle: object; titleStyle: object }) {
  const { title, btnDisable = false, accessibilityLabel = title } = props;
  return (
    <View
      // Android would fade the button and its title one by one, and the title could hardly be read.
      needsOffscreenAlphaCompositing
      style={[btnDisable && styles.disabled, props.layoutStyle]}
    >
      <SafeTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ disabled: btnDisable }}
        disabled={btnDisable}
        style={[props.buttonStyle, styles.button]}
        onPress={() => submitUnlessBusy(props.onBtnClick)}
      >
        <Text
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          numberOfLines={1}
          style={[props.titleStyle, styles.title]}
        >
          {title}
        </Text>
      </SafeTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  button: { paddingHorizontal: 16 },
  title: { width: '100%', textAlign: 'center' },
});
