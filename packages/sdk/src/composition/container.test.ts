import { openPhone } from '@norvane/devhost/testing/phone';
import { expect, test } from 'vitest';
import { container } from './container';
import { getAccountRepository } from './getAccountRepository';
import { getAgreementRepository } from './getAgreementRepository';
import { getMessagesUseCase } from './getMessagesUseCase';
import { messageCenterDi } from './messageCenterDi';
import { TYPES } from './TYPES';

test('repositories are shared, sources are not', () => {
  expect(getAccountRepository()).toBe(getAccountRepository());
  expect(getAccountRepository()).toHaveProperty(
    'regionRepository',
    Reflect.get(getAgreementRepository(), 'regionRepository'),
  );
  expect(container.get(TYPES.AccountLocalSource)).not.toBe(container.get(TYPES.AccountLocalSource));
  expect(container.get(TYPES.QXFeatureStorage)).toBe(container.get(TYPES.QXFeatureStorage));
  expect(messageCenterDi.get(TYPES.MessagesUseCase)).toBe(getMessagesUseCase());
  // @ts-expect-error: callers outside may not have types.
  expect(() => container.get(TYPES.MessageRepository)).toThrow();
});

test('a missing host module is handed out as missing', async () => {
  const phone = await openPhone({ without: 'QXAuthTurboModule' });
  const { getAccountRepository } = await phone.load<typeof import('./getAccountRepository')>(
    '/packages/sdk/src/composition/getAccountRepository.ts',
  );
  expect(await getAccountRepository().supportsPlatformQuickLogin('Google')).toBe(false);
  expect(() => getAccountRepository().checkOnepassAvailable()).toThrow(
    expect.objectContaining({ code: 104 }),
  );
});
