import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { BirthdayEditable } from '@norvane/sdk/src/profile/BirthdayEditable';
import type { MallUserProfile } from '@norvane/sdk/src/profile/MallRemoteSource';
import { MallUserProfileUpdateRequestKey as Key } from '@norvane/sdk/src/profile/MallUserProfileUpdateRequestKey';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { loadForUser } from '@norvane/sdk/src/session/loadForUser';
import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { getRegionList } from './getRegionList';
import { ProfileDetailStore } from './ProfileDetailStore';

const keys = {
  gender: Key.GENDER,
  petType: Key.PET_TYPE,
  houseArea: Key.HOUSE_AREA,
  floorType: Key.FLOOR_TYPE,
  birthday: Key.BIRTHDAY,
  region: Key.REGION,
} satisfies Partial<Record<keyof MallUserProfile, Key>>;

export type MallField = keyof typeof keys;

interface Session {
  latestQuestion?: object;
  /** Changes since that question was sent: its answer may not contain them yet. */
  changedSince: MallUserProfile;
}

/** Replaced when the session ends: answers to questions of the former one are dropped. */
let session: Session = { changedSince: {} };
sessionEndObservable.subscribe(() => {
  session = { changedSince: {} };
  ProfileDetailStore.setState({ mallProfile: {} });
});

/** Reads the mall profile of a user in China, first the copy that the phone keeps. Never fails. */
export async function syncMallUserProfile(uid: string): Promise<void> {
  const question = {};
  const asked = session;
  asked.latestQuestion = question;
  asked.changedSince = {};
  const answer = (told: MallUserProfile | undefined) => {
    if (!told || asked !== session || asked.latestQuestion !== question) return;
    ProfileDetailStore.setState({ mallProfile: { ...told, ...asked.changedSince } });
  };
  const profile = getProfileRepository();
  const ask = (load: () => Promise<MallUserProfile | undefined>) =>
    attempt(
      '获取商城用户信息失败 err=',
      loadForUser(async () => (asked === session ? load() : undefined)),
    );
  const isUnknown = Object.keys(ProfileDetailStore.getState().mallProfile).length === 0;
  if (isUnknown) answer(await ask(() => profile.getLocalMallUserProfile(uid)));
  answer(await ask(() => profile.getCloudMallUserProfile(uid)));
  if (asked === session) await getRegionList(uid);
}

/** Changes one field of the mall profile. Rejects when the mall refuses it. */
export async function updateMallUserProfile<Field extends MallField>(
  field: Field,
  value: NonNullable<MallUserProfile[Field]>,
  uid: string,
): Promise<void> {
  await asShownUser(() =>
    getProfileRepository().updateMallUserProfile({ data: [{ key: keys[field], value }] }, uid),
  );
  const { mallProfile } = ProfileDetailStore.getState();
  const change: MallUserProfile = { [field]: value };
  // A birthday can be entered once and corrected once.
  if (field === 'birthday' && mallProfile.birthday?.trim()) change.birthdayEditable = BirthdayEditable.NO;
  Object.assign(session.changedSince, change);
  ProfileDetailStore.setState({ mallProfile: { ...mallProfile, ...change } });
}
