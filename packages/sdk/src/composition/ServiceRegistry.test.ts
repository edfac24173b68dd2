import { openPhone, type Phone } from '@norvane/devhost/testing/phone';
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import { ShareTimeType } from '../shares/ShareTimeType';

type Registry = typeof import('./ServiceRegistry').ServiceRegistry;
type Full = Registry['full'];

async function open(prepare?: Parameters<typeof openPhone>[1]) {
  const phone = await openPhone({ signedIn: '1' }, prepare);
  const { ServiceRegistry } = await phone.load<typeof import('./ServiceRegistry')>(
    '/packages/sdk/src/composition/ServiceRegistry.ts',
  );
  return { phone, services: ServiceRegistry };
}

const readsOf = ({ host }: Phone) =>
  host.calls.filter(({ method }) => method === 'loadFeatureCache').map(({ args }) => args[0]);

test.each([
  ['full', ['ProductResponse', 'HomeID', 'HomeDevices']],
  ['signIn', ['LoginResponse', 'ProductResponse', 'HomeID']],
  ['shareFlow', ['ProductResponse', 'HomeID', 'HomeDevices']],
] as const)('the %s edition is built once, at first use, and reads %j', async (edition, reads) => {
  const { phone, services } = await open();
  expect(readsOf(phone)).toEqual([]);
  const { qxUserService } = services[edition];
  expect(services[edition].qxUserService).toBe(qxUserService);
  await expect.poll(() => readsOf(phone)).toEqual(reads);
});

test('editions share no login state, and direct requests carry the one that the host keeps', async () => {
  const { phone, services } = await open();
  const { gereralUserClient } = await phone.load<typeof import('./gereralUserClient')>(
    '/packages/sdk/src/composition/gereralUserClient.ts',
  );
  services.full.qxUserService.afterLogin({ uid: 7, token: 'of the full edition' });
  await expect.poll(() => services.signIn.qxUserService.isLogin()).toBe(true);
  expect(services.shareFlow.qxUserService.isLogin()).toBe(false);
  await gereralUserClient.get('/x');
  const [request] = await phone.cloud.requests('/x');
  expect(request?.headers.authorization).toBe(services.signIn.qxUserService.getToken());
});

test("sign-in's list of devices follows what is loaded, though nobody asked for the list", async () => {
  const { services } = await open();
  const { qxDeviceUseCase } = services.signIn;
  const count = async () => (await firstValueFrom(qxDeviceUseCase.allDeviceListObservable))?.length;
  expect(await count()).toBeUndefined();
  qxDeviceUseCase.refresh();
  await expect.poll(count).toBe(5);
});

const envelopes: [path: string, operation: (services: Full) => Promise<unknown>][] = [
  ['/api/v1/signOrCancelImprovementPlan', s => s.qxUserAuthService.setSignOrCancelImprovementPlan(true)],
  ['/api/v1/delFeedback', s => s.qxProductFeedbackService.delFeedback('1')],
  ['/ota/device/vacuum-1000/upgrade', s => s.qxFirewareUpdateService.firmwareStartUpdate('vacuum-1000')],
  [
    '/ota/device/wetdryvac-1000/upgrade/latest-stable',
    s => s.qxFirewareUpdateService.forceUpgradeToLatestStable('wetdryvac-1000'),
  ],
];

test.each(envelopes)('callers outside get the whole answer of %s', async (path, operation) => {
  const { phone, services } = await open();
  const answer = { code: 200, msg: 'done', success: true, data: null, result: null };
  await phone.cloud.answer({ path, answer });
  const reply = await operation(services.full);
  expect(typeof reply === 'string' ? JSON.parse(reply) : reply).toEqual(answer);
});

/** At least one operation of each service, with its path. */
const operations: [path: string, operation: (services: Full) => Promise<unknown>][] = [
  ...envelopes,
  ['/api/v1/checkAppAgreement', s => s.qxUserAuthService.getCheckAppAgreement()],
  ['/api/v1/queryUser', s => s.qxUserInfoService.queryUserInfo('bound@example.com')],
  ['/api/v1/removeDeviceShareHistoryUser', s => s.qxDeviceShareService.removeDeviceShareHistoryUser('1003')],
  [
    '/v2/user/deviceshare/share',
    s => s.qxDeviceShareService.shareDeviceV2('iot-1004', 'mower-1000', ShareTimeType.ONE_DAY),
  ],
  [
    '/user/config/messenger',
    s => s.qxMessageSetService.putMessengerConfig(true, true, true, false, true, []),
  ],
];

test('an operation is done, refused or lost, and tells which', async () => {
  const { phone, services } = await open();
  for (const [path, operation] of operations) {
    const isIot = !path.startsWith('/api/');
    const refusal = isIot ? { success: false, code: 'some.err', msg: 'no' } : { code: 3012, msg: 'no' };
    await phone.cloud.answer({ path, answer: refusal });
    await phone.cloud.answer({ path, status: 0 });
    const outcome = () => operation(services.full).catch(error => error);
    expect(await outcome(), path).toEqual({ type: isIot ? 1 : 2, code: refusal.code, msg: 'no' });
    expect(await outcome(), path).toEqual({ type: isIot ? 2 : 3, code: 1, msg: '自定义错误' });
    await operation(services.full);
  }
});
