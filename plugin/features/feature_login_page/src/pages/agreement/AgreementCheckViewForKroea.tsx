import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { type Ref, useState } from 'react';
import { type Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localizationStrings } from '../../strings/localizationStrings';
import { CheckBox } from '../../widgets/CheckBox';
import { useCorvPageStyles } from '../../widgets/useCorvPageStyles';
import { AgreementLinkType } from './AgreementLinkType';
import { LinkedText } from './LinkedText';

interface Props {
  /** All three boxes start with it. */
  isChecked: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  /** The box for all items, for measuring where it lies. */
  ref?: Ref<Image>;
  /** Told after every tap whether both required items are agreed to. */
  onCheckedChange(isChecked: boolean): void;
  onAgreementLinkClick(link: AgreementLinkType): void;
  onLayout?(): void;
}

/** Korea asks for each consent on its own. */
export function AgreementCheckViewForKroea(props: Props) {
  const { isChecked, layoutStyle, ref, onCheckedChange, onAgreementLinkClick, onLayout } = props;
  const [agrees, setAgrees] = useState({ user: isChecked, age: isChecked });
  const agreesToAll = agrees.user && agrees.age;
  const change = (next: typeof agrees) => {
    setAgrees(next);
    onCheckedChange(next.user && next.age);
  };
  const switchAll = () => change({ user: !agreesToAll, age: !agreesToAll });

  const { row, notice } = useRTLCommonStyles(
    { row: { flexDirection: 'row', gap: 4 }, notice: {} },
    { row: { flexDirection: 'row-reverse', gap: 4 }, notice: { textAlign: 'right' } },
  );
  const { assistText } = useCorvPageStyles();
  const { a11y_agreement_checkbox: label, detail, privacy_policy_brackets } = localizationStrings;
  return (
    <View style={[styles.items, layoutStyle]} onLayout={onLayout}>
      <SafePressable accessible={false} style={row} onPress={switchAll}>
        <CheckBox ref={ref} isChecked={agreesToAll} label={label} onClick={switchAll} />
        <Text style={assistText}>{localizationStrings.i_agree_all_project}</Text>
      </SafePressable>
      <View style={row}>
        <CheckBox
          isChecked={agrees.user}
          label={label}
          onClick={() => change({ ...agrees, user: !agrees.user })}
        />
        <LinkedText
          text={localizationStrings.i_agree_user_agreement + detail}
          links={[[detail, () => onAgreementLinkClick(AgreementLinkType.UserAgreement)]]}
          style={styles.text}
        />
      </View>
      <View style={row}>
        <CheckBox
          isChecked={agrees.age}
          label={label}
          onClick={() => change({ ...agrees, age: !agrees.age })}
        />
        <Text style={[assistText, styles.text]}>{localizationStrings.i_agree_over_14_years_old}</Text>
      </View>
      <LinkedText
        text={formatString(localizationStrings.i_agree_privacy_policy, privacy_policy_brackets)}
        links={[[privacy_policy_brackets, () => onAgreementLinkClick(AgreementLinkType.PrivateProtocol)]]}
        style={notice}
      />
    </View>
  );
}

const styles = StyleSheet.create({ items: { gap: 12 }, text: { flexShrink: 1 } });
