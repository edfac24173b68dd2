import { runNewPasswordValidationTests, runOldPasswordValidationTests } from './consoleTests';
import { PasswordModifyService } from './PasswordModifyService';
import { newPasswordTestCases, oldPasswordTestCases, type PasswordCase } from './passwordCases';

export interface PasswordRule {
  name: '新密码' | '老密码';
  cases: PasswordCase[];
  accepts: (password: string) => boolean;
  complaintAbout: (password: string) => string | undefined;
  runInConsole: () => void;
}

/** What the service accepts as a new password, and as the one that a user has. */
export const passwordRules: Record<'new' | 'old', PasswordRule> = {
  new: {
    name: '新密码',
    cases: newPasswordTestCases,
    accepts: PasswordModifyService.validateNewPassword,
    complaintAbout: PasswordModifyService.getNewPasswordValidationError,
    runInConsole: runNewPasswordValidationTests,
  },
  old: {
    name: '老密码',
    cases: oldPasswordTestCases,
    accepts: PasswordModifyService.validateOldPassword,
    complaintAbout: PasswordModifyService.getOldPasswordValidationError,
    runInConsole: runOldPasswordValidationTests,
  },
};

export interface PasswordTestResult {
  passed: number;
  failed: number;
  total: number;
}

export function testRule({ cases, accepts }: PasswordRule): PasswordTestResult {
  const passed = cases.filter(({ password, expected }) => accepts(password) === expected).length;
  return { passed, failed: cases.length - passed, total: cases.length };
}

const shownCases = 10;

/** The first cases with what the service says of them. */
export function describeCases({ name, cases, accepts }: PasswordRule): string {
  const lines = cases.slice(0, shownCases).map(({ password, expected, description }) => {
    const answer = accepts(password);
    const mark = answer === expected ? '✅' : '❌';
    return `${mark} ${description}\n   密码: "${password}"\n   期望: ${expected}, 实际: ${answer}\n\n`;
  });
  const others = cases.length - shownCases;
  const rest = others > 0 ? `... 还有 ${others} 个测试用例\n完整结果请查看控制台输出` : '';
  return `${name}测试用例:\n\n${lines.join('')}${rest}`;
}

export function judgePassword({ accepts, complaintAbout }: PasswordRule, password: string): string {
  const complaint = complaintAbout(password);
  return `结果: ${accepts(password) ? '✅ 有效' : '❌ 无效'}\n${complaint ? `错误: ${complaint}` : ''}`;
}
