import { draw } from '@norvane/devhost/testing/draw';
import { expect, test } from 'vitest';
import { VerifyCodePlatform } from '../account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '../account/VerifyCodeRequestType';
import { countryOf } from '../region/countryOf';
import type { CodeCompletion } from './codeRequests';
import { useGetUserVerificationCode } from './useGetUserVerificationCode';
import { useGetVerificationCode } from './useGetVerificationCode';

const { CONNECT } = VerifyCodeRequestType;
const binding = [VerifyCodePlatform.No, 'info', 'auth', 'biz', 'nick', 'picture'] as const;

function Anybody({ done }: { done: CodeCompletion }) {
  const { onGetVerificationCode } = useGetVerificationCode();
  onGetVerificationCode(true, CONNECT, countryOf('DE', '49'), '1701', done, ...binding);
  return null;
}

function SignedIn({ done }: { done: CodeCompletion }) {
  const { onGetVerificationCode } = useGetUserVerificationCode();
  onGetVerificationCode(true, CONNECT, 'DE', '49', '1701', done, ...binding);
  return null;
}

test.each([Anybody, SignedIn])('what is named one by one becomes one record (%o)', async Caller => {
  const param = await new Promise(resolve => draw(<Caller done={(_, __, told) => resolve(told)} />));
  expect(param).toMatchObject({
    isPhoneType: true,
    codeType: CONNECT,
    region: { abbr: 'DE', code: '49' },
    userName: '1701',
    platform: '',
    platformInfo: 'info',
    authCode: 'auth',
    bizSeq: 'biz',
    nickname: 'nick',
    avatar: 'picture',
  });
});
