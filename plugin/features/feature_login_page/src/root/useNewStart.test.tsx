import { draw } from '@norvane/devhost/testing/draw';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { InbuiltCountryList } from '@norvane/sdk/src/region/countries/InbuiltCountryList';
import { taiwan } from '@norvane/sdk/src/region/LocalizedCountry';
import { expect, test, vi } from 'vitest';
import { initCountryList } from '../country/initMainPageInfo';
import { useCountryListStore } from '../country/useCountryListStore';
import { useLoginStore } from '../shell/useLoginStore';
import { prepareStart, useNewStart } from './useNewStart';

function Root() {
  useNewStart();
  return null;
}

test('new properties for an open page leave its start alone, but a second page begins anew', async () => {
  const regions = getRegionRepository();
  const newest = Promise.withResolvers<typeof InbuiltCountryList>();
  vi.spyOn(regions, 'getNewestRegionList').mockReturnValue(newest.promise);
  prepareStart();
  draw(<Root />);
  const loaded = initCountryList();
  useLoginStore.getState().updatePassword('typed');

  prepareStart();
  const newland = { ...taiwan, abbr: 'AA' };
  vi.spyOn(regions, 'getCountriesAtHand').mockReturnValue([newland]);
  newest.resolve(InbuiltCountryList);
  await loaded;
  expect(useCountryListStore.getState().allCountries).toEqual([newland]);
  expect(useLoginStore.getState().password).toBe('typed');

  prepareStart();
  draw(<Root />);
  expect(useLoginStore.getState().password).toBe('');
});
