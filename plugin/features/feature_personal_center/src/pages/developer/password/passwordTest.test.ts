import { expect, test } from 'vitest';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

async function openPasswordTests() {
  const user = await openPersonalCenter({ name: 'PasswordValidationTestPage' });
  const alert = user.screen.getByRole('alertdialog');
  return {
    ...user,
    async isTold(title: string, ...texts: (string | RegExp)[]) {
      await expect.element(alert.getByText(title, { exact: true })).toBeVisible();
      for (const text of texts) await expect.element(alert.getByText(text)).toBeInTheDocument();
      await alert.getByRole('button', { name: '确定' }).click();
    },
    async judge(password: string, rule?: string) {
      await user.tap('测试单个密码');
      await user.screen.getByRole('textbox').fill(password);
      if (rule) await user.choose('radio', rule);
      await user.tap('测试');
    },
  };
}

test('the service keeps the rules of all cases', async () => {
  const user = await openPasswordTests();
  await user.tap('运行所有测试');
  await user.isTold('测试完成', /新密码测试: 31\/31 通过\s老密码测试: 12\/12 通过/);
  await user.sees('31/31 通过');
  await user.tap('新密码测试用例');
  await user.isTold('新密码测试用例', /^新密码测试用例:.*还有 21 个测试用例/s);
});

test('one password is judged by the chosen rule, without the blanks around it', async () => {
  const user = await openPasswordTests();
  await user.judge(' Sample1');
  await user.isTold('新密码测试结果', '错误: 密码长度至少8位');
  await user.judge('fake12', '老密码');
  await user.isTold('老密码测试结果', /^结果: ✅ 有效\s*$/);
  await user.judge('fake12');
  await user.isTold('新密码测试结果', '❌ 无效');
});
