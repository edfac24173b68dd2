import { GlobalTextInput } from '@norvane/ui/src/input/GlobalTextInput';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useState } from 'react';
import { Alert, StyleSheet } from 'react-native';
import { useColors } from '../../../shell/theme/ThemeStore';
import { InputDialog } from '../InputDialog';
import { judgePassword, type PasswordRule, passwordRules } from './passwordRules';
import { RuleChoice } from './RuleChoice';

/** Judges one typed password, which is never shown. Drawn only while it is open, so that it begins empty. */
export function SinglePasswordDialog({ onClose }: { onClose: () => void }) {
  const { pageMainTextColor, pageMainLightTextColor, updateBorder } = useColors();
  const [typed, setTyped] = useState('');
  const [rule, setRule] = useState<PasswordRule>(passwordRules.new);

  function test(): void {
    const password = typed.trim();
    if (!password) {
      Alert.alert('提示', '请输入要测试的密码');
      return;
    }
    Alert.alert(`${rule.name}测试结果`, judgePassword(rule, password), [{ text: '确定' }]);
    onClose();
  }

  return (
    <InputDialog
      visible
      entrance="fade"
      title="测试单个密码"
      content="请输入要测试的密码:"
      confirmTitle="测试"
      onConfirm={test}
      onClose={onClose}
    >
      <GlobalTextInput
        accessibilityLabel="要测试的密码"
        value={typed}
        onChangeText={setTyped}
        placeholder="请输入密码"
        placeholderTextColor={pageMainLightTextColor}
        secureTextEntry
        // No phone should offer to keep it.
        autoComplete="off"
        autoCapitalize="none"
        autoCorrect={false}
        style={[
          textStyle.body1Regular,
          styles.field,
          { color: pageMainTextColor, borderColor: updateBorder },
        ]}
      />
      <RuleChoice chosen={rule} onChoose={setRule} />
    </InputDialog>
  );
}

const styles = StyleSheet.create({
  field: { height: 48, paddingHorizontal: 12, marginBottom: 12, borderWidth: 1, borderRadius: 12 },
});
