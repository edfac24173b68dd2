import type { System } from '@norvane/devhost/parameters';
import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import type { IHttpClient } from '../http/IHttpClient';
import { BaseIotApi } from './BaseIotApi';

const lost = { type: 1, code: 400, msg: '网络错误' };
const apiError = (code: unknown, msg?: string) => ({ type: 2, code, msg });
const refuse = (reason: unknown) => () => {
  throw reason;
};

interface Case {
  reply: () => unknown;
  outcome: unknown;
  /** Other outcomes of the same reply, by system. */
  except?: Partial<Record<System, unknown>>;
}

const hostRecord = '{"code":3012,"message":"no"}';

const cases: Record<string, Case> = {
  success: { reply: () => ({ code: 200, data: [1] }), outcome: [1] },
  refusal: { reply: () => ({ code: 2010, msg: 'expired' }), outcome: apiError(2010, 'expired') },
  'code as a text': { reply: () => ({ code: '200', data: 1 }), outcome: apiError('200') },
  'coded failure of the host': {
    reply: refuse({ code: 3012, message: 'no' }),
    outcome: lost,
    except: { android: apiError(3012, 'no'), harmony: apiError(3012, hostRecord) },
  },
  'record in the message': {
    reply: refuse(new Error(hostRecord)),
    outcome: lost,
    except: { harmony: apiError(3012, hostRecord) },
  },
  'failure without a code': { reply: refuse(new Error('gone')), outcome: lost },
  'bare text': { reply: refuse('Not implemented'), outcome: lost },
  'no JSON': { reply: () => '<html>', outcome: lost },
  'nothing at all': { reply: () => null, outcome: lost },
};

test.each<System>(['android', 'ios', 'harmony'])('a request ends as its reply says on %s', async system => {
  const phone = await openPhone({ system }, host =>
    host.answer('QXPluginHttpTurboModule', 'userGet', (name: unknown) => cases[name as string]?.reply()),
  );
  const { BaseApi } = await phone.load<typeof import('./BaseApi')>('/packages/sdk/src/cloud/BaseApi.ts');
  const { appUserClient } = await phone.load<typeof import('../http/hostClients')>(
    '/packages/sdk/src/http/hostClients.ts',
  );
  const api = new BaseApi(appUserClient);
  const outcomes = await Promise.all(
    Object.keys(cases).map(async name => [name, await api.get(name).catch(error => ({ ...error }))]),
  );
  expect(Object.fromEntries(outcomes)).toEqual(
    Object.fromEntries(
      Object.entries(cases).map(([name, { outcome, except }]) => [name, except?.[system] ?? outcome]),
    ),
  );
});

test.each([
  [{ success: true, result: { duid: 'a' } }, undefined],
  [{ success: false, message: { code: 'ota.err', msg: 'busy' } }, apiError('ota.err', 'busy')],
  [{ success: false, message: { code: '', msg: '' } }, apiError('network.err', '')],
  [{ success: false }, apiError('network.err', '')],
])('the IoT API answers %j', async (reply, failure) => {
  const answer = new BaseIotApi({ get: async () => reply } as Partial<IHttpClient> as IHttpClient).get('/x');
  if (failure) await expect(answer).rejects.toMatchObject(failure);
  else expect(await answer).toEqual(reply.result);
});
