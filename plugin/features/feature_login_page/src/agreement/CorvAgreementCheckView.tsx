import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AgreementTitle } from '../shell/PageName';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { CheckBox } from '../shell/widgets/CheckBox';
import { CorvCheckTipsView } from '../shell/widgets/CorvCheckTipsView';
import { LinkedText } from './LinkedText';

interface Props {
  isAgreementChecked: boolean;
  layoutStyle?: StyleProp<ViewStyle>;
  /** Shows the bubble that asks for consent. */
  asksForConsent: boolean;
  switchAgreementChecked(): void;
  onAgreementLinkClick(title: AgreementTitle): void;
}

/** A single check box for both agreements, with a link to each. */
export function CorvAgreementCheckView(props: Props) {
  const { isAgreementChecked, layoutStyle, asksForConsent, switchAgreementChecked, onAgreementLinkClick } =
    props;
  const directed = useRTLCommonStyles(
    { row: { flexDirection: 'row', paddingRight: 32 } },
    { row: { flexDirection: 'row-reverse', paddingLeft: 32 } },
  );
  const texts = useTexts(localizationStrings);
  const { i_have_read_and_agree, user_agreement_brackets, privacy_policy_brackets } = texts;
  return (
    <View style={[directed.row, layoutStyle]}>
      <CheckBox
        isChecked={isAgreementChecked}
        label={texts.a11y_agreement_checkbox}
        style={styles.box}
        onClick={switchAgreementChecked}
      />
      <LinkedText
        text={formatString(
          `${i_have_read_and_agree} {0}、{1}`,
          user_agreement_brackets,
          privacy_policy_brackets,
        )}
        links={[
          [user_agreement_brackets, () => onAgreementLinkClick('user_agreement')],
          [privacy_policy_brackets, () => onAgreementLinkClick('privacy_policy')],
        ]}
        style={styles.sentence}
      />
      <CorvCheckTipsView isVisible={asksForConsent} boxCentre={12} boxTop={8} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: 8, paddingHorizontal: 4, paddingBottom: 7 },
  sentence: { flexShrink: 1, marginTop: 7 },
});
