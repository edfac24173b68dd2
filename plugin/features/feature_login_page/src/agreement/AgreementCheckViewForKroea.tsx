import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { agreesToAll, type KoreanConsents } from '../shell/koreanConsents';
import type { AgreementTitle } from '../shell/PageName';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { CheckBox } from '../shell/widgets/CheckBox';
import { CorvCheckTipsView } from '../shell/widgets/CorvCheckTipsView';
import { useCorvPageStyles } from '../shell/widgets/useCorvPageStyles';
import { LinkedText } from './LinkedText';

interface Props {
  consents: KoreanConsents;
  layoutStyle?: StyleProp<ViewStyle>;
  /** Shows the bubble that asks for consent. */
  asksForConsent: boolean;
  onChange(consents: KoreanConsents): void;
  onAgreementLinkClick(title: AgreementTitle): void;
}

/** The check boxes for Korea, where each consent needs a box of its own. */
export function AgreementCheckViewForKroea(props: Props) {
  const { consents, layoutStyle, asksForConsent, onChange, onAgreementLinkClick } = props;
  const { userAgreement, age } = consents;
  const hasAll = agreesToAll(consents);
  const switchAll = () => onChange({ userAgreement: !hasAll, age: !hasAll });

  const { row, notice } = useRTLCommonStyles(
    { row: { flexDirection: 'row', gap: 4 }, notice: {} },
    { row: { flexDirection: 'row-reverse', gap: 4 }, notice: { textAlign: 'right' } },
  );
  const { assistText } = useCorvPageStyles();
  const texts = useTexts(localizationStrings);
  const { a11y_agreement_checkbox: label, detail, privacy_policy_brackets } = texts;
  return (
    <View style={[styles.items, layoutStyle]}>
      <SafePressable accessible={false} tabIndex={-1} style={row} onPress={switchAll}>
        <CheckBox isChecked={hasAll} label={label} onClick={switchAll} />
        <Text style={assistText}>{texts.i_agree_all_project}</Text>
      </SafePressable>
      <View style={row}>
        <CheckBox
          isChecked={userAgreement}
          label={label}
          onClick={() => onChange({ age, userAgreement: !userAgreement })}
        />
        <LinkedText
          text={texts.i_agree_user_agreement + detail}
          links={[[detail, () => onAgreementLinkClick('user_agreement')]]}
          style={styles.text}
        />
      </View>
      <View style={row}>
        <CheckBox isChecked={age} label={label} onClick={() => onChange({ userAgreement, age: !age })} />
        <Text style={[assistText, styles.text]}>{texts.i_agree_over_14_years_old}</Text>
      </View>
      <LinkedText
        text={formatString(texts.i_agree_privacy_policy, privacy_policy_brackets)}
        links={[[privacy_policy_brackets, () => onAgreementLinkClick('privacy_policy')]]}
        style={notice}
      />
      <CorvCheckTipsView isVisible={asksForConsent} boxCentre={8} boxTop={0} />
    </View>
  );
}

const styles = StyleSheet.create({ items: { gap: 12 }, text: { flexShrink: 1 } });
