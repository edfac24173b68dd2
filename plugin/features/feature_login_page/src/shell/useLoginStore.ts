import type { LastLoginInfo } from '@norvane/sdk/src/account/LastLoginInfo';
import { getRegionRepository } from '@norvane/sdk/src/composition/getRegionRepository';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { create } from 'zustand';
import { agreesToAll, type KoreanConsents, noConsents } from './koreanConsents';
import { LoginType, VerifyType } from './LoginType';
import { usualLoginType, usualVerifyType, verifyTypes } from './verifyTypes';

export interface LoginState {
  /** The country that the user signs in for. */
  region: LocalizedCountry;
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
  /** The phone app can open the plug-in again where another user has left it. */
  begunAnew(): void;
  /** Takes back the consents and what was typed for the country before, also when the same is chosen again. */
  countryChosen(country: LocalizedCountry): void;
  /**
   * The server knows more of the selected country, or the phone tells late that it is in another: what is typed stays if
   * it still signs in there, but nobody has agreed to the terms of another country yet.
   */
  countryCorrected(country: LocalizedCountry): void;
  /** Consent was to the terms before. */
  agreementsRenewed(): void;
  /** Neither password nor consent serves the next user. */
  signedIn(): void;
  updateLoginType(loginType: LoginType): void;
  updateVerifyType(verifyType: VerifyType): void;
  updateUserName(userName: string): void;
  updatePassword(password: string): void;
  /** Offers the last sign-in again where the selected country still allows it. */
  updateLastLoginInfo(info: LastLoginInfo): void;
}

/** An empty form for a kind of account, or no change where the country doesn't allow the kind. */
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

/** Where a phone starts that has told nothing yet: the first page is drawn with it, and corrected where it's wrong. */
const startCountry = () => getRegionRepository().getCountryAtHand(useLanguageStore.getState().language);
const atHand = startCountry();

/** The chosen country and what is typed and ticked for it. It outlives the sign-in page. */
export const useLoginStore = create<LoginState & LoginActions>()((set, get, { getInitialState }) => ({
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

  begunAnew() {
    set(getInitialState());
    get().countryChosen(startCountry());
  },
  countryChosen(region) {
    const { region: before, phone } = get();
    set({
      // Whoever chooses the country that is shown has chosen, too.
      region: { ...region },
      ...formFor(usualLoginType(region), region),
      phone: region.abbr === before.abbr ? phone : '',
      ...noConsent,
    });
  },
  countryCorrected(region) {
    const { region: before, loginType, verifyType, countryChosen } = get();
    const verifyTypeTabs = verifyTypes(loginType, region);
    if (!verifyTypeTabs.includes(verifyType)) countryChosen(region);
    else set({ region, verifyTypeTabs, ...(region.abbr !== before.abbr && noConsent) });
  },
  agreementsRenewed: () => set(noConsent),
  signedIn: () => set({ password: '', passwordMasked: true, ...noConsent }),
  updateLoginType(loginType) {
    set({ ...formFor(loginType, get().region) });
  },
  updateVerifyType: verifyType => set({ verifyType, passwordMasked: true }),
  updateUserName: userName =>
    set(get().loginType === LoginType.EMAIL ? { email: userName } : { phone: userName }),
  updatePassword: password => set({ password }),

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
}));

export const hasConsentSelector = ({ region, agreementChecked, koreanConsents }: LoginState) =>
  region.abbr === 'KR' ? agreesToAll(koreanConsents) : agreementChecked;

export const userNameSelector = ({ loginType, email, phone }: LoginState) =>
  loginType === LoginType.EMAIL ? email : phone;
