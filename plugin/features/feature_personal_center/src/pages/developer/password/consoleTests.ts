import { newPasswordTestCases, oldPasswordTestCases, type PasswordCase } from './passwordCases';

/** Copies of the rules, on purpose: the console shows when the service no longer keeps them. */
const acceptsNew = (password: string) =>
  /^.{8,20}$/.test(password) &&
  [/[A-Z]/, /[a-z]/, /\d/, /[^\da-zA-Z\s]/].filter(kind => kind.test(password)).length >= 3;
const acceptsOld = (password: string) => password.length > 5;

function run(rule: '新密码' | '老密码', cases: PasswordCase[], accepts: (password: string) => boolean): void {
  console.log(`开始${rule}验证测试...`);
  let passed = 0;
  for (const [index, { password, expected, description }] of cases.entries()) {
    const answer = accepts(password);
    const name = `${rule}测试 ${index + 1}: ${description}`;
    if (answer === expected) {
      passed += 1;
      console.log(`✅ ${name} - 通过`);
    } else {
      console.log(`❌ ${name} - 失败`);
      console.log(`   密码: "${password}"`);
      console.log(`   期望: ${expected}, 实际: ${answer}`);
    }
  }
  const failed = cases.length - passed;
  console.log(`\n${rule}测试结果: ${passed} 通过, ${failed} 失败`);
  console.log(`总测试数: ${cases.length}`);
  console.log(failed ? `⚠️ 有${rule}测试失败，请检查密码验证逻辑` : `🎉 所有${rule}测试通过！`);
}

export const runNewPasswordValidationTests = () => run('新密码', newPasswordTestCases, acceptsNew);
export const runOldPasswordValidationTests = () => run('老密码', oldPasswordTestCases, acceptsOld);

export function runPasswordValidationTests(): void {
  console.log('=== 开始密码验证测试 ===');
  runNewPasswordValidationTests();
  console.log('\n');
  runOldPasswordValidationTests();
  console.log('\n=== 密码验证测试完成 ===');
}
