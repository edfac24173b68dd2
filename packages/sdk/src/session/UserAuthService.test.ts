import { openPhone } from '@norvane/devhost/testing/phone';
import { pickPicture } from '@norvane/devhost/testing/pickPicture';
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';

async function open(edition: 'full' | 'signIn' = 'full') {
  const phone = await openPhone({ signedIn: '1' });
  const { ServiceRegistry } = await phone.load<typeof import('../composition/ServiceRegistry')>(
    '/packages/sdk/src/composition/ServiceRegistry.ts',
  );
  const fieldsOf = async (path: string) => (await phone.cloud.requests(path)).map(({ fields }) => fields);
  return { phone, services: ServiceRegistry[edition], fieldsOf };
}

test.each([
  ['full', 'user'],
  ['signIn', 'cn'],
] as const)('passwords leave under a sign key, or not at all (%s)', async (edition, issuer) => {
  const { phone, services, fieldsOf } = await open(edition);
  const [unbind, change] = ['/api/v3/user/account/email/unbind', '/api/v3/user/password/change'];
  const { qxUserAuthService } = services;
  await phone.cloud.answer({ path: '/api/v3/key/sign', status: 0 });
  await expect(qxUserAuthService.unBindEmail('Passw0rd1')).rejects.toMatchObject({ code: 1 });
  expect(await fieldsOf(unbind)).toEqual([]);

  // The stand-in cloud refuses both requests, but records them.
  await qxUserAuthService.unBindEmail('Passw0rd1').catch(() => {});
  await qxUserAuthService.changePassword('Passw0rd1', 'An0therPass').catch(() => {});
  expect(await fieldsOf(unbind)).toEqual([{ password: 'Passw0rd1', agreed: 'true' }]);
  const encrypted = expect.stringMatching(/^[\w+/]{22}==$/);
  expect(await fieldsOf(change)).toEqual([{ old: encrypted, new: encrypted }]);
  const keys = await phone.cloud.requests('/api/v3/key/sign');
  expect(keys.map(({ api }) => api)).toEqual([issuer, issuer]);
});

test('only the host reads the key of a captcha', async () => {
  const { phone, services } = await open();
  const { type, token } = await services.apiSecretService.getCaptchaKey();
  expect(type).toBe('RECAPTCHA');
  expect(token).toMatch(/^\w+$/);
  phone.host.answer('QXAppSysModule', 'apiCodecString', 'no colon');
  expect(await services.apiSecretService.getCaptchaKey()).toEqual({ type, token: 'no colon' });
});

test('consents, notices and feedback are kept, and sent as the cloud reads them', async () => {
  const { phone, services, fieldsOf } = await open();
  const { qxUserAuthService, qxMessageSetService, qxProductFeedbackService } = services;
  await qxUserAuthService.setSignOrCancelImprovementPlan(true);
  await qxUserAuthService.setProductServiceRecommendation('REJECT');
  expect(await qxUserAuthService.getCheckAppAgreement()).toEqual({
    improvementPlanAgree: true,
    recommendationAgree: false,
  });
  expect((await qxUserAuthService.getAppHtm('49', 1))?.langUrl?.en).toContain('about/49/en');

  await qxMessageSetService.putMessengerConfig(true, true, false, true, true, ['mower-1000']);
  expect(await qxMessageSetService.getMessengerConfig()).toEqual({
    systemSwitch: true,
    shareSwitch: false,
    marketingSwitch: true,
    forbiddenDeviceDuids: '["mower-1000"]',
  });

  const { QXProfileTurboModule } = await phone.load<typeof import('../host/QXProfileTurboModule')>(
    '/packages/sdk/src/host/QXProfileTurboModule.ts',
  );
  const [picture] = await Promise.all([
    QXProfileTurboModule?.getPictureBase64FromAlbum(),
    pickPicture(phone),
  ]);
  await qxProductFeedbackService.addFeedback({ content: 'Well done' }, [String(picture?.path)], 'app');
  const [sent] = await fieldsOf('/api/v1/addFeedback');
  expect(sent).toEqual({
    content: 'Well done',
    type: 'app',
    model: '',
    pv: '',
    files: expect.anything(),
  });
  const [newest] = (await qxProductFeedbackService.getFeedbackHistory()) ?? [];
  expect(newest?.content).toBe('Well done');
  await qxProductFeedbackService.markRepliedFeedbackRead('2');
  expect(await qxProductFeedbackService.getUnreadRepliedFeedback()).toEqual({ feedbackIds: [] });
});

test.each([
  ['full', '/api/v4/sms/code/send', undefined],
  ['signIn', '/api/v3/sms/sendCode', expect.any(String)],
] as const)(
  'the %s edition asks for phone codes and documents in its own way',
  async (edition, path, key) => {
    const { phone, services, fieldsOf } = await open(edition);
    const { qxUserAuthService } = services;
    const captcha = { type: 'RECAPTCHA' };
    await qxUserAuthService
      .smsVerifyCode({ code: 'DE', number: '49' }, 'bind', '1701', captcha)
      .catch(() => {});
    expect(await fieldsOf(path)).toEqual([
      { type: 'bind', country: 'DE', countryCode: '49', mobile: '1701', captcha },
    ]);
    await qxUserAuthService.getAppHtm('49', 1);
    const [request] = await phone.cloud.requests('/api/v1/appHtml');
    expect(request?.headers['x-tovra-k']).toEqual(key);
  },
);

test('user information that the cloud refuses stays as it was', async () => {
  const { phone, services } = await open();
  const { qxUserInfoService } = services;
  const held = () => firstValueFrom(qxUserInfoService.userInfoObservable);
  await qxUserInfoService.refresh();
  await phone.cloud.answer({ path: '/api/v1/userInfo', answer: { code: 2010 } });
  await qxUserInfoService.refresh();
  expect(await held()).toMatchObject({ nickname: 'Robin' });
});
