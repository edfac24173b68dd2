import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { create } from 'zustand';
import { type KoreanConsents, noConsents } from '../agreement/koreanConsents';
import { allowsKind, usualVerifyType, verifyTypes } from '../country/verifyTypes';
import { LoginType, VerifyType } from './LoginType';

export interface LoginState {
  showRegion: boolean;
  verifyType: VerifyType;
  loginType: LoginType;
  password: string;
  passwordMasked: boolean;
  /** Consent in every country but Korea. */
  agreementChecked: boolean;
  koreanConsents: KoreanConsents;
  /** The proofs to choose from. */
  verifyTypeTabs: VerifyType[];
  email: string;
  /** Without dial code. */
  phone: string;
}

interface LoginActions {
  updateLoginType(loginType: LoginType, country: Country, clearPhone?: boolean): void;
  updateVerifyType(verifyType: VerifyType): void;
  updateUserName(userName: string): void;
  updatePassword(password: string): void;
  updateShowRegion(showRegion: boolean): void;
  /** Offers the last sign-in again where the country still allows it: then answers its kind of account. */
  updateLastLoginInfo(info: LastLoginInfo, country: Country): LoginType | undefined;
}

const kindOf = ({ loginType, countryAbbr }: LastLoginInfo, country: Country): LoginType | undefined => {
  if (countryAbbr !== country.abbr) return undefined;
  const kind = { email: LoginType.EMAIL, phone: LoginType.PHONE }[loginType];
  return kind !== undefined && allowsKind(kind, country) ? kind : undefined;
};

/** What the sign-in page holds. It outlives the page. */
export const useLoginStore = create<LoginState & LoginActions>()((set, get) => ({
  showRegion: true,
  verifyType: VerifyType.VERIFY_CODE,
  loginType: LoginType.PHONE,
  password: '',
  passwordMasked: true,
  agreementChecked: false,
  koreanConsents: noConsents,
  verifyTypeTabs: [VerifyType.VERIFY_CODE, VerifyType.PASSWORD],
  email: '',
  phone: '',

  updateLoginType(loginType, country, clearPhone = false) {
    const tabs = verifyTypes(loginType, country);
    const [only] = tabs;
    if (only === undefined) return;
    set({
      loginType,
      phone: clearPhone ? '' : get().phone,
      password: '',
      passwordMasked: true,
      verifyTypeTabs: tabs,
      verifyType: tabs.length > 1 ? usualVerifyType(loginType, country) : only,
    });
  },
  updateVerifyType: verifyType => set({ verifyType, passwordMasked: true }),
  updateUserName: userName =>
    set(get().loginType === LoginType.EMAIL ? { email: userName } : { phone: userName }),
  updatePassword: password => set({ password }),
  updateShowRegion: showRegion => set({ showRegion, koreanConsents: noConsents, agreementChecked: false }),

  updateLastLoginInfo(info, country) {
    const loginType = kindOf(info, country);
    if (loginType === undefined) return undefined;
    const tabs = verifyTypes(loginType, country);
    const last = info.verifyType === 'pwd' ? VerifyType.PASSWORD : VerifyType.VERIFY_CODE;
    set({
      loginType,
      email: loginType === LoginType.EMAIL ? info.userName : '',
      phone: loginType === LoginType.PHONE ? info.userName : '',
      password: '',
      passwordMasked: true,
      verifyTypeTabs: tabs,
      verifyType: tabs.includes(last) ? last : tabs[0],
    });
    return loginType;
  },
}));

export const userNameSelector = ({ loginType, email, phone }: LoginState) =>
  loginType === LoginType.EMAIL ? email : phone;
