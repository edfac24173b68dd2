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

const nobody: UserInfo & DebugRights = {
  qxuid: '',
  email: undefined,
  mobile: undefined,
  countrycode: undefined,
  country: undefined,
  nickname: undefined,
  avatarurl: undefined,
  hasPassword: undefined,
  isNativeDebug: false,
  isInterDebug: false,
};

export const useInfoStore = create(() => nobody);

sessionEndObservable.subscribe(() => useInfoStore.setState(nobody));

type Region = Partial<Pick<UserInfo, 'country' | 'countrycode'>>;

/** Some features exist in mainland China alone. */
export const isChinaMainload = ({ country, countrycode }: Region): boolean =>
  countrycode === '86' || country === 'CN';

export const isTaiwan = ({ country, countrycode }: Region): boolean =>
  countrycode === '886' || country === 'TW';
