import { expect, test } from 'vitest';
import { full } from '../composition/editions/full';
import { getHomeService } from '../composition/getHomeService';
import { forgetUser } from '../session/signedInUser';

const fail = (code: number) => () => {
  throw { code, message: '' };
};

test.each([
  ['that there is none', null, true],
  ['with zeros', { homeId: 0, qxHomeId: 7 }, true],
  ['with a refusal', fail(404), true],
  ['nothing in time', fail(400), false],
])('a host that answers %s', async (_, answer, isWithoutHome) => {
  const homes = getHomeService(full);
  window.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', answer);
  expect([await homes.refresh(), homes.isWithoutHome]).toEqual([false, isWithoutHome]);
  expect(homes.getHomeID()).toEqual({ homeId: 0, qxHomeId: 0 });
  forgetUser();
});
