import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { InputValidateUtil } from '@norvane/sdk/src/text/InputValidateUtil';
import { signOut } from '../../../shell/authentication/signOut';

interface PasswordResult {
  success: boolean;
  message: string;
  /** After a new password, the user has to sign in again. */
  needLogout?: true;
}

const classesMissing = '至少包含大写字母、小写字母、数字和特殊字符中的三种';

const validateNewPassword = InputValidateUtil.checkPasswordFormat;
const validateOldPassword = InputValidateUtil.checkPassword;

function getNewPasswordValidationError(password: string): string | undefined {
  if (!password) return '请输入密码';
  if (password.length < 8) return '密码长度至少8位';
  if (password.length > 20) return '密码长度不能超过20位';
  return validateNewPassword(password) ? undefined : `密码${classesMissing}`;
}

function getOldPasswordValidationError(password: string): string | undefined {
  if (!password) return '请输入密码';
  return validateOldPassword(password) ? undefined : '密码长度至少6位';
}

function refusalOfChange(oldPassword: string, newPassword: string): string | undefined {
  if (!validateOldPassword(oldPassword)) return '原密码格式不正确';
  if (!validateNewPassword(newPassword)) return `新密码长度 8-20 位，${classesMissing}`;
  return oldPassword === newPassword ? '新密码与原密码相同' : undefined;
}

/**
 * Changes passwords without showing anything: results carry a message in Chinese instead. Only the developer page beside
 * it uses this. Pages for users ask `ProfileRepository`.
 */
export const PasswordModifyService = {
  async setPassword(password: string): Promise<PasswordResult> {
    if (!validateNewPassword(password)) return refused(`密码长度 8-20 位，${classesMissing}`);
    try {
      await getProfileRepository().setPassword(password);
      return { success: true, message: '设置密码成功', needLogout: true };
    } catch (error) {
      return failed('设置密码失败', error);
    }
  },

  async changePassword(oldPassword: string, newPassword: string): Promise<PasswordResult> {
    const refusal = refusalOfChange(oldPassword, newPassword);
    if (refusal) return refused(refusal);
    try {
      const { PASSWORD } = UserAuthType;
      await getProfileRepository().updatePassword(PASSWORD, oldPassword, '', '', '', '', newPassword);
      return { success: true, message: '修改密码成功，请重新登录', needLogout: true };
    } catch (error) {
      return failed('修改密码失败', error);
    }
  },

  async logout(): Promise<void> {
    try {
      await signOut(markSession());
    } catch (error) {
      QXLog.error('登出失败:', error);
      throw error;
    }
  },

  validateNewPassword,
  validateOldPassword,
  validatePassword: validateNewPassword,
  getNewPasswordValidationError,
  getOldPasswordValidationError,
  getPasswordValidationError: getNewPasswordValidationError,
};

const refused = (message: string): PasswordResult => ({ success: false, message });

function failed(what: string, error: unknown): PasswordResult {
  QXLog.error(`${what}:`, error);
  const { msg, message } = Object(error) as { msg?: string; message?: string };
  return refused(msg || message || what);
}
