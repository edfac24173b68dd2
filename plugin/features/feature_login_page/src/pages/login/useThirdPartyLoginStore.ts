import { Platform } from '@norvane/sdk/src/host/Platform';
import { ThirdPartyPlatformManager } from '@norvane/sdk/src/host/ThirdPartyPlatformManager';
import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { create } from 'zustand';
import { isPlatform, type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import { LoginType } from '../../shell/LoginType';
import { allowsKind } from '../../shell/verifyTypes';

/** In the order in which they are shown. */
const methods: LoginMethod[] = [
  Platform.CTID,
  OtherPlatform.PHONE,
  OtherPlatform.EMAIL,
  Platform.Wechat,
  Platform.Google,
  Platform.Facebook,
  Platform.Apple,
  Platform.Huawei,
];

const offeredInChina = [Platform.Wechat, Platform.Huawei, Platform.CTID, Platform.Apple];
const offeredElsewhere = [Platform.Facebook, Platform.Google, Platform.Apple];

/** The methods to offer beside the form for this kind of account, if the phone supports them. */
function methodsFor(kind: LoginType, country: Country): LoginMethod[] {
  const platforms = isChina(country.abbr) ? offeredInChina : offeredElsewhere;
  return [
    ...platforms,
    ...(kind !== LoginType.PHONE && allowsKind(LoginType.PHONE, country) ? [OtherPlatform.PHONE] : []),
    ...(kind !== LoginType.EMAIL && allowsKind(LoginType.EMAIL, country) ? [OtherPlatform.EMAIL] : []),
  ];
}

interface ThirdPartyLoginState {
  supportOnePass: boolean;
  /** The methods that are shown. */
  supportLoginTypes: LoginMethod[];
  setSupportOnePass(supportOnePass: boolean): void;
  /**
   * Asks the host which platforms it supports, and shows each as soon as it has answered. Until then, its last answer
   * counts. Answers to an older call never replace newer ones.
   */
  updateSupportLoginTypes(loginType: LoginType, region: Country): Promise<void>;
}

const begin = loadOrder();

export const useThirdPartyLoginStore = create<ThirdPartyLoginState>()((set, get) => ({
  supportOnePass: false,
  supportLoginTypes: [],
  setSupportOnePass: supportOnePass => set({ supportOnePass }),
  async updateSupportLoginTypes(loginType, region) {
    const takeOver = dropLoads(begin);
    const offered = methodsFor(loginType, region);
    const isShown = (method: LoginMethod) => get().supportLoginTypes.includes(method);
    const show = (isSupported: (method: LoginMethod) => boolean) =>
      set({ supportLoginTypes: methods.filter(isSupported) });
    show(method => offered.includes(method) && (isShown(method) || !isPlatform(method)));
    await Promise.all(
      offered.filter(isPlatform).map(async platform => {
        const isSupported = await ThirdPartyPlatformManager.supportsPlatformQuickLogin(platform);
        if (takeOver()) show(method => (method === platform ? isSupported : isShown(method)));
      }),
    );
  },
}));
