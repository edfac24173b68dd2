import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { findCountry } from './findCountry';
import { type UserInfo, useInfoStore } from './useInfoStore';
import { userInfoIn } from './userInfoIn';

const tag = '获取用户信息失败 err=';

const begin = loadOrder();
/** The profile that stands in the store. */
let applied: UserInfo | undefined;
sessionEndObservable.subscribe(() => {
  applied = undefined;
});

/**
 * Reads the user's profile into `useInfoStore`. While nothing is known of the user, what the phone app keeps of them
 * stands in. Never fails: the answer is the profile that the cloud tells, or nothing when that can't be had. So
 * whoever must know whether there is a password reads it there, where unknown differs from no.
 */
export async function syncUserInfo(): Promise<UserInfo | undefined> {
  const isNewest = begin();
  // At once: an answer that is still to come may be older than the change after which this is asked.
  isNewest();
  const told = await loadForUser(async () => {
    const profile = getProfileRepository();
    const qxuid = await attempt(tag, profile.getUserQXUid());
    // Nobody is signed in, and clouds answer them with an alarm.
    if (!qxuid) return undefined;
    const standIn = applied ?? attempt(tag, showKept(isNewest));
    const answer = await attempt(tag, profile.getCloudUserProfile());
    // Whoever asked has to find it.
    if (!answer) await standIn;
    return answer;
  });
  const info = told && userInfoIn(told);
  if (!info) return undefined;
  // The cloud leaves out what isn't so. The phone app may just not have kept it.
  const whole = { ...info, hasPassword: info.hasPassword ?? false };
  if (isNewest()) apply(whole);
  return whole;
}

async function showKept(isNewest: () => boolean): Promise<void> {
  const kept = await loadForUser(getProfileRepository().getLocalUserProfile);
  const info = kept && userInfoIn(kept);
  if (info && !applied && isNewest()) apply(info);
}

function apply(info: UserInfo): void {
  applied = info;
  useInfoStore.getState().setUserInfo(info);
  attempt(tag, completeCountry(info));
}

/** After the profile stands: looking up a country can take a while, and another profile may stand by then. */
async function completeCountry(info: UserInfo): Promise<void> {
  const found = await findCountry(info);
  if (!found || applied !== info) return;
  const { country = found.abbr, countrycode = found.code } = useInfoStore.getState();
  useInfoStore.getState().updateUserInfo({ country, countrycode });
  const address = await getRegionRepository().getDataCenterUrl(country);
  if (applied === info) getProfileRepository().changeDataCenter(address);
}
