import { Text } from '@norvane/sdk/src/common/Text';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useState } from 'react';
import { Alert, StyleSheet, View } from 'react-native';
import type { ProfileRoutes } from '../../../shell/routes';
import { useColors } from '../../../shell/theme/ThemeStore';
import { PageBody } from '../../../shell/widgets/PageBody';
import { ColoredButton } from '../ColoredButton';
import { Row } from '../Row';
import { Section } from '../Section';
import { stateColors } from '../stateColors';
import { runPasswordValidationTests } from './consoleTests';
import {
  describeCases,
  type PasswordRule,
  type PasswordTestResult,
  passwordRules,
  testRule,
} from './passwordRules';
import { SinglePasswordDialog } from './SinglePasswordDialog';

type Results = Record<'newPassword' | 'oldPassword', PasswordTestResult>;

const showAlert = (title: string, message: string) => Alert.alert(title, message, [{ text: '确定' }]);
const seeConsole = '详细结果请查看控制台输出';
const share = ({ passed, total }: PasswordTestResult) => `${passed}/${total} 通过`;

function runAll(): Results {
  console.log('=== 开始运行所有密码验证测试 ===');
  const results = { newPassword: testRule(passwordRules.new), oldPassword: testRule(passwordRules.old) };
  runPasswordValidationTests();
  const { newPassword, oldPassword } = results;
  showAlert(
    '测试完成',
    `新密码测试: ${share(newPassword)}\n老密码测试: ${share(oldPassword)}\n\n${seeConsole}`,
  );
  return results;
}

function runRule(rule: PasswordRule): void {
  console.log(`=== 开始运行${rule.name}验证测试 ===`);
  rule.runInConsole();
  const { passed, failed, total } = testRule(rule);
  showAlert(`${rule.name}测试完成`, `通过: ${passed}\n失败: ${failed}\n总计: ${total}\n\n${seeConsole}`);
}

/** Checks the service's password rules against cases whose outcome is known. */
export const PasswordTestPage: Page<ProfileRoutes, 'PasswordValidationTestPage'> = () => {
  const [results, setResults] = useState<Results>();
  const [isTesting, setIsTesting] = useState(false);
  const rules = Object.values(passwordRules);
  return (
    <PageBody>
      <Section title="密码验证测试页面">
        <Line text="这个页面用于测试密码验证功能，包括新密码和老密码的验证规则" />
        <ColoredButton title="运行所有测试" onPress={() => setResults(runAll())} />
        {rules.map(rule => (
          <ColoredButton key={rule.name} title={`测试${rule.name}规则`} onPress={() => runRule(rule)} />
        ))}
        <ColoredButton title="测试单个密码" onPress={() => setIsTesting(true)} />
      </Section>
      <Section title="查看测试用例">
        <Row>
          {rules.map(rule => (
            <ColoredButton
              key={rule.name}
              title={`${rule.name}测试用例`}
              style={styles.share}
              onPress={() => showAlert(`${rule.name}测试用例`, describeCases(rule))}
            />
          ))}
        </Row>
      </Section>
      {results && (
        <Section title="最新测试结果">
          <Result title="新密码测试:" result={results.newPassword} />
          <Result title="老密码测试:" result={results.oldPassword} />
        </Section>
      )}
      <Section title="使用说明">
        <Lines
          texts={[
            '1. 点击"运行所有测试"按钮可以测试所有密码验证规则',
            '2. 点击"测试新密码规则"只测试新密码的验证逻辑',
            '3. 点击"测试老密码规则"只测试老密码的验证逻辑',
            '4. 点击"测试单个密码"可以手动输入密码进行测试',
            '5. 点击"查看测试用例"可以查看具体的测试用例',
            '6. 详细的测试结果会在控制台输出，请打开开发者工具查看',
          ]}
        />
      </Section>
      <Section title="密码验证规则">
        <Lines
          title="新密码规则:"
          texts={['• 长度：8-20位', '• 至少包含大写字母、小写字母、数字和特殊字符中的三种']}
        />
        <Lines title="老密码规则:" texts={['• 长度：大于5位即可', '• 无其他特殊要求（兼容历史用户）']} />
      </Section>
      {isTesting && <SinglePasswordDialog onClose={() => setIsTesting(false)} />}
    </PageBody>
  );
};

function Result({ title, result }: { title: string; result: PasswordTestResult }) {
  const color = result.failed ? '#F44336' : stateColors.green;
  return (
    <Row>
      <Line text={title} />
      <Text style={[textStyle.body2Bold, { color }]}>{share(result)}</Text>
    </Row>
  );
}

function Lines({ title, texts }: { title?: string; texts: string[] }) {
  const { pageMainTextColor } = useColors();
  return (
    <View style={styles.lines}>
      {title && <Text style={[textStyle.body2Bold, { color: pageMainTextColor }]}>{title}</Text>}
      {texts.map(text => (
        <Line key={text} text={text} />
      ))}
    </View>
  );
}

function Line({ text }: { text: string }) {
  const { pageMainTextColor } = useColors();
  return <Text style={[textStyle.body2Regular, { color: pageMainTextColor }]}>{text}</Text>;
}

const styles = StyleSheet.create({ share: { flex: 1 }, lines: { gap: 4 } });
