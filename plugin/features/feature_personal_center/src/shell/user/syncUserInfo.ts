import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { shallow } from 'zustand/shallow';
import { findCountry } from './findCountry';
import { type UserInfo, useInfoStore } from './useInfoStore';
import { userInfoIn } from './userInfoIn';

const tag = '获取用户信息失败 err=';

const begin = loadOrder();
/** The profile that `useInfoStore` was last filled from, with the changes made since. */
let applied: UserInfo | undefined;
sessionEndObservable.subscribe(() => {
  applied = undefined;
});

/**
 * Reads the user's profile from the cloud into `useInfoStore`, which has the phone app's copy until then. Never fails:
 * it resolves with the cloud's profile, or with undefined when that can't be had. The copy can lack `hasPassword`, so
 * whoever has to know that reads it from what this resolves with.
 */
export async function syncUserInfo(): Promise<UserInfo | undefined> {
  // Answers under way may be older than a change that was just made.
  const takeOver = dropLoads(begin);
  const told = await loadForUser(async () => {
    const profile = getProfileRepository();
    const qxuid = await attempt(tag, profile.getUserQXUid());
    // Nobody is signed in, and the cloud would only refuse.
    if (!qxuid) return undefined;
    const standIn = applied ?? attempt(tag, showKept(takeOver));
    const answer = await attempt(tag, profile.getCloudUserProfile());
    // Callers look into the store next, so the copy has to be there.
    if (!answer) await standIn;
    return answer;
  });
  const info = told && userInfoIn(told);
  if (!info) return undefined;
  // The cloud leaves out what is false. In the phone app's copy, a missing field says nothing.
  const whole = { ...info, hasPassword: info.hasPassword ?? false };
  // A copy: callers keep what they were told, also once the user has changed it.
  if (takeOver()) apply({ ...whole });
  return whole;
}

async function showKept(takeOver: () => boolean): Promise<void> {
  const kept = await loadForUser(getProfileRepository().getLocalUserProfile);
  const info = kept && userInfoIn(kept);
  if (info && !applied && takeOver()) apply(info);
}

function apply(info: UserInfo): void {
  // Most answers confirm what shows already. Setting it again would take away a country that was found since.
  if (shallow(applied, info)) return;
  applied = info;
  useInfoStore.setState(info);
  attempt(tag, completeCountry(info));
}

/** Shows a change that the cloud has taken. The next profile counts again, be it the one from before the change. */
export function showChange(change: Partial<UserInfo>): void {
  // Not a copy: the country may still be looked up for this profile.
  if (applied) Object.assign(applied, change);
  useInfoStore.setState(change);
}

/** Adds a missing country to the profile that is shown already. By then the store may hold another one. */
async function completeCountry(info: UserInfo): Promise<void> {
  const found = await findCountry(info);
  if (!found || applied !== info) return;
  const { country = found.abbr, countrycode = found.code } = useInfoStore.getState();
  useInfoStore.setState({ country, countrycode });
  const address = await getRegionRepository().getDataCenterUrl(country);
  if (applied === info) getProfileRepository().changeDataCenter(address);
}
