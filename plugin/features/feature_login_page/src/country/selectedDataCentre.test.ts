/*
 * Checks that account requests wait for the switch to the country chosen last. `holdAddresses`
 * keeps every data centre address back, so each test decides when and in which order the lookups
 * end.
 */
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { afterEach, expect, test, vi } from 'vitest';
import { accountOfSelectedCountry, selectDataCentre } from './selectedDataCentre';

afterEach(() => vi.restoreAllMocks());

function holdAddresses() {
  const asked = new Map<string, PromiseWithResolvers<string>>();
  vi.spyOn(getRegionRepository(), 'getDataCenterUrl').mockImplementation(abbr => {
    const answer = Promise.withResolvers<string>();
    asked.set(abbr, answer);
    return answer.promise;
  });
  return (abbr: string) => {
    const answer = asked.get(abbr);
    if (!answer) throw new Error(`Nobody asked for ${abbr}`);
    return answer;
  };
}

test.each([
  ['DE', 'CN'],
  ['CN', 'DE'],
])('the country chosen last gets the password, with %s answered first', async (...order) => {
  const switched = vi.spyOn(getAccountRepository(), 'changeDataCenter');
  // Must come before the first selection, which asks for its address at once.
  const addressOf = holdAddresses();
  selectDataCentre('DE');
  selectDataCentre('CN');
  const account = accountOfSelectedCountry();
  for (const abbr of order) addressOf(abbr).resolve(`https://${abbr.toLowerCase()}.example`);
  await account;
  // One call in both orders: the address of DE is dropped even when it arrives first, because CN
  // had already been selected.
  expect(switched.mock.calls).toEqual([['https://cn.example']]);
});

test('nothing is sent to the country before when the switch fails', async () => {
  const addressOf = holdAddresses();
  selectDataCentre('DE');
  addressOf('DE').reject(new Error('no address'));
  // A failed switch must reach the caller, who would otherwise get a repository still pointing
  // elsewhere.
  await expect(accountOfSelectedCountry()).rejects.toThrow('no address');
});
