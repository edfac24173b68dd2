import { expect, test, vi } from 'vitest';
import { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import { countryOf } from '../region/countryOf';
import { type AFSCallback, recaptchaResult } from './CaptchaResult';
import type { CodeSender } from './CodeSender';
import { codeRequests, type RequestedCode } from './codeRequests';

const proof = recaptchaResult('token', 'WEB');
const phone = { isPhoneType: true, region: countryOf('CN', '86'), userName: '13800138000' };
const binding: RequestedCode = {
  ...phone,
  codeType: VerifyCodeRequestType.CONNECT,
  platform: VerifyCodePlatform.WECHAT,
  platformInfo: 'of WeChat',
};

function open(outcome: Parameters<AFSCallback> = [true, proof, null]) {
  const sendSmsVerifyCode = vi.fn<CodeSender['sendSmsVerifyCode']>().mockResolvedValue(null);
  const emailVerifyCode = vi.fn<CodeSender['emailVerifyCode']>().mockRejectedValue('refused');
  const requestCode = codeRequests(
    (_, done) => done(...outcome),
    () => ({ sendSmsVerifyCode, emailVerifyCode }),
  );
  const waiting: boolean[] = [];
  const request = (code: RequestedCode) =>
    new Promise<Parameters<Parameters<typeof requestCode>[1]>>(resolve =>
      requestCode(
        code,
        (...told) => resolve(told),
        isWaiting => waiting.push(isWaiting),
      ),
    );
  return { request, sendSmsVerifyCode, waiting };
}

const email = { isPhoneType: false, codeType: VerifyCodeRequestType.LOGIN, userName: 'a@example.com' };

test.each<[string, RequestedCode, Parameters<AFSCallback> | undefined, unknown[], boolean[]]>([
  ['is sent', binding, undefined, [true, null], [true, false]],
  ['is refused', email, undefined, [false, 'refused'], [true, false]],
  ['is given up with its captcha', binding, [false, null, null], [false, null], []],
  [
    'binds nobody',
    { ...binding, platform: VerifyCodePlatform.No },
    undefined,
    [false, expect.objectContaining({ code: 103 })],
    [],
  ],
])('a code %s', async (_, code, captcha, told, progress) => {
  const { request, waiting } = open(captcha);
  expect(await request(code)).toEqual([...told, expect.objectContaining({ userName: code.userName })]);
  expect(waiting).toEqual(progress);
});

test('the record of a request repeats it, and keeps nothing of it for the next but the password', async () => {
  const { request, sendSmsVerifyCode } = open();
  const [, , param] = await request(binding);
  param.password = 'Passw0rd1';
  await request(param);
  const [first, again] = sendSmsVerifyCode.mock.calls;
  expect(first).toEqual(['CN', '86', 'connect', '13800138000', proof, 'WECHAT']);
  expect(again).toEqual(first);
  expect(param).toMatchObject(binding);

  await request({ ...phone, codeType: VerifyCodeRequestType.LOGIN });
  expect(param).toMatchObject({ platform: '', platformInfo: '', password: 'Passw0rd1' });
});
