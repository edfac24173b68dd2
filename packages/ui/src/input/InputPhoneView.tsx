import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { countryCodeAddPlus } from '@norvane/sdk/src/text/dialCodes';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, type StyleProp, type TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { iconSize, spacing } from '../theme/scales';
import { textStyle } from '../theme/textStyle';
import { useUIThemeStore } from '../theme/useUIThemeStore';
import { ClickEventID } from '../touchables/ClickEventID';
import { clickEventOf } from '../touchables/clickEventOf';
import type { PressCallback } from '../touchables/PressCallback';
import { QXPressable } from '../touchables/QXPressable';
import type { FieldProps } from './FieldProps';
import { GlobalTextInput } from './GlobalTextInput';
import type { FocusHandle } from './InputView';
import { lineColor } from './lineColor';
import { TipsLine } from './TipsLine';
import { typedText } from './typedText';
import { useFieldFocus } from './useFieldFocus';

interface InputPhoneViewProps extends FieldProps {
  ref?: Ref<FocusHandle>;
  /** The dial code, without a plus sign. */
  countryNumber: string;
  phoneNumber: string;
  onPhoneNumberChanged?: (phoneNumber: string) => void;
  onClickCountryNumber?: PressCallback;
  errorTips?: string;
  /** The line under the dial code. */
  lineColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  countryNumberStyle?: StyleProp<TextStyle>;
  phoneNumberStyle?: StyleProp<TextStyle>;
  errorTipsStyle?: StyleProp<TextStyle>;
}

/** A phone number after the dial code of its country. */
export function InputPhoneView({
  ref,
  countryNumber,
  phoneNumber,
  onPhoneNumberChanged,
  onClickCountryNumber,
  errorTips,
  ...props
}: InputPhoneViewProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const texts = useTexts(commonLocalizationStrings);
  const { colors, images } = useUIThemeStore(state => state.theme);
  const { isFocused, field } = useFieldFocus();
  const styles = useRTLCommonStyles(layout(false), layout(true));
  const color = colors.Labels.Primary;

  return (
    <View style={[styles.row, { backgroundColor: colors.BackgroundsElevated.Primary }, props.containerStyle]}>
      <View>
        <QXPressable
          accessibilityRole={onClickCountryNumber && 'button'}
          accessibilityLabel={texts.a11y_phone_region + countryNumber}
          tabIndex={onClickCountryNumber ? 0 : -1}
          onPress={onClickCountryNumber?.onPress}
          clickEvent={clickEventOf(ClickEventID.input_phone_country_number, onClickCountryNumber?.clickEvent)}
          style={styles.country}
        >
          <Text style={[styles.text, { color }, props.countryNumberStyle]}>
            {countryCodeAddPlus(countryNumber)}
          </Text>
          {onClickCountryNumber && <Image source={images.ArrowDown} style={styles.arrow} />}
        </QXPressable>
        <View style={[styles.line, { backgroundColor: props.lineColor ?? colors.Labels.Quaternary }]} />
      </View>
      <View style={styles.phone}>
        <GlobalTextInput
          ref={input}
          {...field}
          value={phoneNumber}
          onChangeText={onPhoneNumberChanged}
          accessibilityLabel={props.accessibilityLabel ?? texts.input_phone}
          returnKeyType={props.returnKeyType}
          onSubmitEditing={props.onSubmitEditing}
          autoComplete={props.autoComplete ?? 'tel-national'}
          keyboardType="numeric"
          autoCapitalize="none"
          placeholder={texts.input_placeholder}
          placeholderTextColor={colors.Labels.Quaternary}
          style={[styles.field, { color }, props.phoneNumberStyle]}
        />
        <View style={[styles.line, { backgroundColor: lineColor(colors, isFocused, errorTips) }]} />
        <TipsLine errorTips={errorTips} errorTextStyle={props.errorTipsStyle} />
      </View>
    </View>
  );
}

const layout = (isRTL: boolean) => {
  const flexDirection = isRTL ? 'row-reverse' : 'row';
  const height = isRTL ? 48 : 40;
  return {
    row: { flexDirection, gap: spacing.spacing_12 },
    country: { flexDirection, alignItems: 'center', gap: spacing.spacing_4, height },
    text: textStyle.body1Regular,
    arrow: { width: iconSize.iconSize_12, height: iconSize.iconSize_12 },
    phone: { flex: 1 },
    field: { ...typedText(isRTL), height },
    line: { width: '100%', height: 1, marginBottom: spacing.spacing_8 },
  } as const;
};
