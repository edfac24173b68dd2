import { sessionEndObservable } from '@norvane/sdk/src/session/signedInUser';
import { create } from 'zustand';

/** The signed-in user, as far as their profile has been read. */
export interface UserInfo {
  /** The account's id, which its profile shows. Empty until the profile is known. */
  qxuid: string;
  email: string | undefined;
  mobile: string | undefined;
  /** The dial code without plus, "86". */
  countrycode: string | undefined;
  /** Two letters, "CN". */
  country: string | undefined;
  nickname: string | undefined;
  avatarurl: string | undefined;
  /** Undefined until the profile is known: don't take that for "no". */
  hasPassword: boolean | undefined;
}

/** What the phone app grants to whoever develops and tests it. */
export interface DebugRights {
  isNativeDebug: boolean;
  isInterDebug: boolean;
}

interface InfoState extends UserInfo, DebugRights {
  /** Replaces all that was known of the user. */
  setUserInfo(info: Partial<UserInfo>): void;
  /** Changes some fields and keeps the others. */
  updateUserInfo(change: Partial<UserInfo>): void;
  setDefaultUserInfo(): void;
}

const nobody: UserInfo = {
  qxuid: '',
  email: undefined,
  mobile: undefined,
  countrycode: undefined,
  country: undefined,
  nickname: undefined,
  avatarurl: undefined,
  hasPassword: undefined,
};

const noRights: DebugRights = { isNativeDebug: false, isInterDebug: false };

export const useInfoStore = create<InfoState>()(set => ({
  ...nobody,
  ...noRights,
  setUserInfo: info => set({ ...nobody, ...info }),
  updateUserInfo: change => set(change),
  setDefaultUserInfo: () => set(nobody),
}));

sessionEndObservable.subscribe(() => useInfoStore.setState({ ...nobody, ...noRights }));

type Region = Partial<Pick<UserInfo, 'country' | 'countrycode'>>;

/** Some features exist in mainland China alone. */
export const isChinaMainload = ({ country, countrycode }: Region): boolean =>
  countrycode === '86' || country === 'CN';

export const isTaiwan = ({ country, countrycode }: Region): boolean =>
  countrycode === '886' || country === 'TW';
