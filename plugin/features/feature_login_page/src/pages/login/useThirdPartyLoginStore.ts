import { Platform } from '@norvane/sdk/src/host/Platform';
import { ThirdPartyPlatformManager } from '@norvane/sdk/src/host/ThirdPartyPlatformManager';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Country } from '@norvane/sdk/src/region/countries/CountryListDocument';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { create } from 'zustand';
import { isPlatform, type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import { LoginType } from '../../shell/LoginType';
import { allowsKind } from '../../shell/verifyTypes';

interface LoginMethodItem {
  type: LoginMethod;
  support: boolean;
}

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

const THIR_DPARTY_LOGIN_ITEMS: LoginMethodItem[] = methods.map(type => ({ type, support: false }));

const offeredInChina = [Platform.Wechat, Platform.Huawei, Platform.CTID, Platform.Apple];
const offeredElsewhere = [Platform.Facebook, Platform.Google, Platform.Apple];

async function isSupported(method: LoginMethod, kind: LoginType, country: Country): Promise<boolean> {
  if (isPlatform(method)) {
    const offered = isChina(country.abbr) ? offeredInChina : offeredElsewhere;
    return offered.includes(method) && ThirdPartyPlatformManager.supportsPlatformQuickLogin(method);
  }
  const other = method === OtherPlatform.PHONE ? LoginType.PHONE : LoginType.EMAIL;
  return other !== kind && allowsKind(other, country);
}

interface ThirdPartyLoginState {
  supportOnePass: boolean;
  supportLoginTypes: LoginMethodItem[];
  setSupportOnePass(supportOnePass: boolean): void;
  /** Asks the host what it supports. The answer to an older question never replaces that to a newer one. */
  updateSupportLoginTypes(loginType: LoginType, region?: Country): Promise<void>;
}

let question = 0;

export const useThirdPartyLoginStore = create<ThirdPartyLoginState>()(set => ({
  supportOnePass: false,
  supportLoginTypes: THIR_DPARTY_LOGIN_ITEMS,
  setSupportOnePass: supportOnePass => set({ supportOnePass }),
  async updateSupportLoginTypes(loginType, region) {
    question += 1;
    const asked = question;
    const supportLoginTypes = await supportedMethods(loginType, region);
    if (asked === question) set({ supportLoginTypes });
  },
}));

async function supportedMethods(kind: LoginType, region?: Country): Promise<LoginMethodItem[]> {
  if (!region) return THIR_DPARTY_LOGIN_ITEMS;
  try {
    return await Promise.all(
      methods.map(async type => ({ type, support: await isSupported(type, kind, region) })),
    );
  } catch (error) {
    QXLog.warn('useThirdPartyLoginStore', error);
    return THIR_DPARTY_LOGIN_ITEMS;
  }
}
