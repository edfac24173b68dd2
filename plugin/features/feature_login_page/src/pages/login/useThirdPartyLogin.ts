import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { VerifyCodePlatform, VerifyCodeRequestType } from '@norvane/sdk/src/account/enums';
import { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { getAccountRepository } from '@norvane/sdk/src/composition/getters';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { ResponseErrorType } from '@norvane/sdk/src/errors/QXApiExecption';
import { Platform } from '@norvane/sdk/src/host/Platform';
import type { ThirdPartyAuthInfo } from '@norvane/sdk/src/host/QXAuthTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isAndroid, isHarmony } from '@norvane/sdk/src/platform/platform';
import { isChina } from '@norvane/sdk/src/region/isChina';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import type { UIService } from '../../app/UIService';
import { useLoginAppStore } from '../../app/useLoginAppStore';
import { accountOfSelectedCountry } from '../../startup/selectedDataCentre';
import { localizationStrings } from '../../strings/localizationStrings';
import { ForgetPasswordType } from '../forgetPassword/ForgetPasswordType';
import { useVerifyCodeSubmit } from '../verifyCode/useVerifyCodeSubmit';
import { LoginType } from './LoginType';
import { useLoginStore } from './useLoginStore';
import {
  isPlatform,
  type LoginMethod,
  OtherPlatform,
  useThirdPartyLoginStore,
} from './useThirdPartyLoginStore';
import { usualLoginType } from './verifyTypes';

interface PlatformSignIn {
  /** Android shows nothing of its own while it asks these platforms. */
  waitsOnAndroid: boolean;
  authorise(account: AccountRepository): Promise<ThirdPartyAuthInfo & { bizSeq?: string }>;
  signIn(
    account: AccountRepository,
    info: Required<ThirdPartyAuthInfo> & { bizSeq: string },
    abbr: string,
  ): Promise<void>;
  /** What binding the platform's account needs, should the cloud not know it yet. */
  platform: VerifyCodePlatform;
  platformInfo: 'code' | 'token' | 'jwt';
}

const { GOOGLE, FACEBOOK } = VerifyCodePlatform;

const platforms: Record<Platform, PlatformSignIn> = {
  [Platform.Wechat]: {
    waitsOnAndroid: true,
    authorise: account => account.getWechatAuthInfo(),
    signIn: (account, { code }, abbr) => account.loginByPlatformWechat(code, abbr),
    platform: VerifyCodePlatform.WECHAT,
    platformInfo: 'code',
  },
  [Platform.Huawei]: {
    waitsOnAndroid: true,
    authorise: account => account.getHuaweiAuthInfo(),
    signIn: (account, { code }, abbr) => account.loginByPlatformHuawei(code, abbr),
    platform: VerifyCodePlatform.HUAWEI,
    platformInfo: 'code',
  },
  [Platform.CTID]: {
    waitsOnAndroid: true,
    authorise: account => account.getCTIDAuthInfo(),
    signIn: (account, { bizSeq, code }, abbr) => account.loginByPlatformCtid(bizSeq, code, abbr),
    platform: VerifyCodePlatform.CTID,
    platformInfo: 'code',
  },
  [Platform.Google]: {
    waitsOnAndroid: true,
    authorise: account => account.getGoogleAuthInfo(),
    signIn: (account, { token }, abbr) => account.loginByPlatformFG(token, GOOGLE, abbr),
    platform: GOOGLE,
    platformInfo: 'token',
  },
  [Platform.Facebook]: {
    waitsOnAndroid: false,
    authorise: account => account.getFacebookAuthInfo(),
    signIn: (account, { token }, abbr) => account.loginByPlatformFG(token, FACEBOOK, abbr),
    platform: FACEBOOK,
    platformInfo: 'token',
  },
  [Platform.Apple]: {
    waitsOnAndroid: false,
    authorise: account => account.getAppleAuthInfo(),
    signIn: (account, { authCode, jwt }, abbr) => account.loginByPlatformApple(authCode, jwt, abbr),
    platform: VerifyCodePlatform.APPLE,
    platformInfo: 'jwt',
  },
};

const nothingKnown = {
  ...{ code: '', token: '', avatar: '', displayName: '', email: '' },
  ...{ authCode: '', jwt: '', bizSeq: '' },
};

/** Signs in by the method whose icon was tapped, and keeps form and icons in step with the country. */
export function useThirdPartyLogin(uiService: UIService, onOnePassLogin: () => void) {
  const region = useLoginAppStore(store => store.region);
  const loginType = useLoginStore(store => store.loginType);
  const { updateLoginType } = useLoginStore.getState();
  const { updateSupportLoginTypes, setSupportOnePass } = useThirdPartyLoginStore.getState();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);

  useUpdateEffect(() => {
    if (region) updateLoginType(usualLoginType(region), region, true);
  }, [region]);
  useUpdateEffect(() => {
    updateSupportLoginTypes(loginType, region);
  }, [loginType, region]);

  async function signInWith(method: Platform): Promise<void> {
    const { waitsOnAndroid, authorise, signIn, platform, platformInfo } = platforms[method];
    let info = nothingKnown;
    try {
      const account = await accountOfSelectedCountry();
      if (waitsOnAndroid && isAndroid()) uiService.showLoading();
      info = { ...nothingKnown, ...(await authorise(account)) };
      uiService.showLoading();
      await signIn(await accountOfSelectedCountry(), info, region?.abbr ?? '');
      uiService.hideLoading();
    } catch (error) {
      uiService.hideLoading();
      if (!isUnknownUser(error)) {
        uiService.showError(error);
        return;
      }
      const { avatar, displayName: nickname, authCode, bizSeq } = info;
      const binding = { platform, platformInfo: info[platformInfo], authCode, bizSeq, avatar, nickname };
      bind(Object.assign(new BindThirdPlatformParam(), binding), info.email);
    }
  }

  /** The cloud knows nobody by that platform's account yet. */
  function bind(param: BindThirdPlatformParam, email: string): void {
    if (isChina(region?.abbr)) uiService.gotoForgetPasswordPage(ForgetPasswordType.BindPhone, param);
    else if ([GOOGLE, FACEBOOK].includes(param.platform) && email) bindPlatformEmailDirectly(param, region);
    else uiService.gotoForgetPasswordPage(ForgetPasswordType.BindEmail, param);
  }

  /** The platform vouches for the address: the cloud takes it from there, without a code. */
  function bindPlatformEmailDirectly(
    { platform, platformInfo, nickname, avatar }: BindThirdPlatformParam,
    country?: LocalizedCountry,
  ): void {
    const request = { isPhoneType: false, region: country, codeType: VerifyCodeRequestType.CONNECT };
    const param = Object.assign(new GetVerificationCodeParam(), request, {
      ...{ platform, platformInfo, nickname, avatar },
    });
    verifyCodeSubmit('', undefined, param);
  }

  async function openOnePass(): Promise<void> {
    const isOffered =
      isHarmony() ||
      (await (async () => getAccountRepository().checkOnepassAvailable())().catch(error => {
        QXLog.info('useThirdPartyLogin', 'no one-click sign-in', error);
        return false;
      }));
    if (isOffered) onOnePassLogin();
    else setSupportOnePass(false);
  }

  async function openPlatform(method: Platform): Promise<void> {
    if (await getAccountRepository().isPlatformAppInstalled(method)) return signInWith(method);
    const { platform_wx_no_install, platform_ctid_no_install } = localizationStrings;
    if (method === Platform.Wechat) uiService.showToast(platform_wx_no_install);
    if (method === Platform.CTID) uiService.showToast(platform_ctid_no_install);
  }

  return function onCLickThirdPartyLogin(method: LoginMethod): void {
    if (isPlatform(method)) openPlatform(method).catch(uiService.showError);
    else if (method === OtherPlatform.ONEPASS) openOnePass();
    else if (region)
      updateLoginType(method === OtherPlatform.PHONE ? LoginType.PHONE : LoginType.EMAIL, region);
  };
}

function isUnknownUser(error: unknown): boolean {
  const { type, code } = (error ?? {}) as { type?: unknown; code?: unknown };
  return type === ResponseErrorType.ApiError && code === ErrorCode.USER_NOT_EXISTED;
}
