import { expect, test } from 'vitest';
import { getAgreementRepository } from '../composition/getAgreementRepository';

test('what was asked for before the cache was cleared is not kept after it', async () => {
  const repository = getAgreementRepository();
  const agreements = () => repository.getAgreementInfoByCountry('FR');
  const asked = agreements();
  repository.clearCache();
  const former = await asked;
  const kept = await agreements();
  expect(kept).not.toBe(former);
  expect(await agreements()).toBe(kept);
});
