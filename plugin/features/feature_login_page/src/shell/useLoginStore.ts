import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { create } from 'zustand';
import { agreesToAll, type KoreanConsents, noConsents } from './koreanConsents';
import { LoginType, VerifyType } from './LoginType';
import { usualLoginType, usualVerifyType, verifyTypes } from './verifyTypes';

export interface LoginState {
  /** The selected country. */
  region: LocalizedCountry;
  verifyType: VerifyType;
  loginType: LoginType;
  password: string;
  passwordMasked: boolean;
  /** The consent in all countries but Korea. */
  agreementChecked: boolean;
  koreanConsents: KoreanConsents;
  /** The proofs that the user can choose between. */
  verifyTypeTabs: VerifyType[];
  email: string;
  /** Without dial code. */
  phone: string;
  /** The user has chosen the country, perhaps the one that was selected already. */
  isRegionChosen: boolean;
  /** The user has typed, ticked or switched something. */
  isFormTouched: boolean;
}

interface LoginActions {
  /**
   * The plug-in was opened again. The phone app may have kept the program, and with it the former user's input. A sign-in
   * doesn't clear the form: Android only offers to save a password that is in its field when the page closes.
   */
  begunAnew(): void;
  /** The user has changed the language. What was chosen and typed before doesn't count any more. */
  languageChanged(): void;
  /**
   * The user has chosen a country. Clears the consents and the password, and the phone number if it was typed for
   * another country.
   */
  countryChosen(country: LocalizedCountry): void;
  /** Start-up has found the country in which the user usually signs in. Clears the same. */
  countryFound(country: LocalizedCountry): void;
  /**
   * The server has sent newer data about the selected country, or the phone has told its country late. Typed text stays
   * if it can still be used to sign in there. Consents are cleared if the country is another one.
   */
  countryCorrected(country: LocalizedCountry): void;
  /** The agreements have changed, or the user has signed in: another sign-in needs another consent. */
  takeConsentBack(): void;
  updateLoginType(loginType: LoginType): void;
  updateVerifyType(verifyType: VerifyType): void;
  updateUserName(userName: string): void;
  updatePassword(password: string): void;
  updatePasswordMasked(passwordMasked: boolean): void;
  updateAgreementChecked(agreementChecked: boolean): void;
  updateKoreanConsents(koreanConsents: KoreanConsents): void;
  /** Fills in the account and method of the last sign-in, if the selected country allows them. */
  updateLastLoginInfo(info: LastLoginInfo): void;
}

/** An empty form for a kind of account. Undefined when the country doesn't allow this kind. */
function formFor(
  loginType: LoginType,
  country: LocalizedCountry,
  proof = usualVerifyType(loginType, country),
) {
  const verifyTypeTabs = verifyTypes(loginType, country);
  const [first] = verifyTypeTabs;
  if (first === undefined) return undefined;
  const verifyType = verifyTypeTabs.includes(proof) ? proof : first;
  return { loginType, verifyType, verifyTypeTabs, password: '', passwordMasked: true };
}

const noConsent = { agreementChecked: false, koreanConsents: noConsents };

/** The country before the phone has told its own. The first page is rendered with it and corrected later if necessary. */
const startCountry = () => getRegionRepository().getCountryAtHand(useLanguageStore.getState().language);
const atHand = startCountry();

const nothingDone = { isRegionChosen: false, isFormTouched: false };

/** The input on the sign-in page. It is kept when the page closes. */
export const useLoginStore = create<LoginState & LoginActions>()((set, get, { getInitialState }) => {
  const touch = (change: Partial<LoginState>) => set({ ...change, isFormTouched: true });
  return {
    region: atHand,
    verifyType: VerifyType.VERIFY_CODE,
    loginType: LoginType.PHONE,
    password: '',
    passwordMasked: true,
    ...noConsent,
    verifyTypeTabs: [VerifyType.VERIFY_CODE, VerifyType.PASSWORD],
    ...formFor(usualLoginType(atHand), atHand),
    email: '',
    phone: '',
    ...nothingDone,

    begunAnew() {
      set(getInitialState());
      get().countryFound(startCountry());
    },
    languageChanged: () => set(nothingDone),
    countryChosen(region) {
      get().countryFound(region);
      touch({ isRegionChosen: true });
    },
    countryFound(region) {
      const { region: before, phone } = get();
      set({
        region,
        ...formFor(usualLoginType(region), region),
        phone: region.abbr === before.abbr ? phone : '',
        ...noConsent,
      });
    },
    countryCorrected(region) {
      const { region: before, loginType, verifyType, countryFound } = get();
      const verifyTypeTabs = verifyTypes(loginType, region);
      if (!verifyTypeTabs.includes(verifyType)) countryFound(region);
      else set({ region, verifyTypeTabs, ...(region.abbr !== before.abbr && noConsent) });
    },
    takeConsentBack: () => set(noConsent),
    updateLoginType: loginType => touch({ ...formFor(loginType, get().region) }),
    updateVerifyType: verifyType => touch({ verifyType, passwordMasked: true }),
    updateUserName: userName =>
      touch(get().loginType === LoginType.EMAIL ? { email: userName } : { phone: userName }),
    updatePassword: password => touch({ password }),
    updatePasswordMasked: passwordMasked => touch({ passwordMasked }),
    updateAgreementChecked: agreementChecked => touch({ agreementChecked }),
    updateKoreanConsents: koreanConsents => touch({ koreanConsents }),

    updateLastLoginInfo({ loginType: kind, verifyType, userName, countryAbbr }) {
      const { region } = get();
      if (region.abbr !== countryAbbr) return;
      const loginType = kind === 'email' ? LoginType.EMAIL : LoginType.PHONE;
      const proof = verifyType === 'pwd' ? VerifyType.PASSWORD : VerifyType.VERIFY_CODE;
      const form = formFor(loginType, region, proof);
      if (!form) return;
      set({
        ...form,
        email: loginType === LoginType.EMAIL ? userName : '',
        phone: loginType === LoginType.PHONE ? userName : '',
      });
    },
  };
});

export const hasConsentSelector = ({ region, agreementChecked, koreanConsents }: LoginState) =>
  region.abbr === 'KR' ? agreesToAll(koreanConsents) : agreementChecked;

export const userNameSelector = ({ loginType, email, phone }: LoginState) =>
  loginType === LoginType.EMAIL ? email : phone;
