import { Text } from '@norvane/sdk/src/common/Text';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { Pressable, StyleSheet, View } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';
import { Row } from '../Row';
import { type PasswordRule, passwordRules } from './passwordRules';

interface Props {
  chosen: PasswordRule;
  onChoose: (rule: PasswordRule) => void;
}

/** The rule by which a password is judged. */
export function RuleChoice({ chosen, onChoose }: Props) {
  const { mainBlue, mainWhiteColor, mainButtonBack1, pageMainTextColor } = useColors();
  return (
    <View role="radiogroup">
      <Row>
        {Object.values(passwordRules).map(rule => {
          const isChosen = rule === chosen;
          return (
            <Pressable
              key={rule.name}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(rule)}
              style={[styles.choice, { backgroundColor: isChosen ? mainBlue : mainButtonBack1 }]}
            >
              <Text style={[textStyle.body2Bold, { color: isChosen ? mainWhiteColor : pageMainTextColor }]}>
                {rule.name}
              </Text>
            </Pressable>
          );
        })}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flex: 1, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
