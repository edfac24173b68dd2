import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { PasswordModifyService as service } from './PasswordModifyService';

test.each([
  ['', '请输入密码'],
  ['aB1!', '密码长度至少8位'],
  ['abcdefgh', '密码至少包含大写字母、小写字母、数字和特殊字符中的三种'],
  ['lower 1 blank', '密码至少包含大写字母、小写字母、数字和特殊字符中的三种'],
  ['Abcdefghijklmnopqrst1', '密码长度不能超过20位'],
  ['Abcdefg1', undefined],
])('of a new password "%s" it says %s', (password, complaint) => {
  expect(service.getNewPasswordValidationError(password)).toBe(complaint);
  expect(service.validateNewPassword(password)).toBe(!complaint);
});

test('a change is told by its result, whether it is refused here, by the cloud, or works', async () => {
  const phone = await openPhone({ signedIn: '1' });
  const { PasswordModifyService } = await phone.load<typeof import('./PasswordModifyService')>(
    '/plugin/features/feature_personal_center/src/pages/developer/password/PasswordModifyService.ts',
  );
  const change = (old: string, next: string) => PasswordModifyService.changePassword(old, next);
  expect(await change('12345', 'x')).toEqual({ success: false, message: '原密码格式不正确' });
  expect(await change('Passw0rd1', 'Passw0rd1')).toMatchObject({ message: '新密码与原密码相同' });
  expect(await phone.cloud.requests('/api/v4/user/password/change')).toEqual([]);
  expect(await change('Passw0rd9', 'Passw0rd2')).toEqual({ success: false, message: 'Wrong password' });
  expect(await change('Passw0rd1', 'Passw0rd2')).toMatchObject({ success: true, needLogout: true });
});
