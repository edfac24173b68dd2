import { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { VerifyCodePlatform, VerifyCodeRequestType } from '@norvane/sdk/src/account/enums';
import { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { useUpdateEffect } from '@norvane/sdk/src/common/useUpdateEffect';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { ResponseErrorType } from '@norvane/sdk/src/errors/QXApiExecption';
import { Platform } from '@norvane/sdk/src/host/Platform';
import { isAndroid, isHarmony } from '@norvane/sdk/src/platform/platform';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { useRef } from 'react';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { accountOfSelectedCountry } from '../../country/selectedDataCentre';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import { isOnePassAvailable } from '../../shell/isOnePassAvailable';
import { LoginType } from '../../shell/LoginType';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import type { UIService } from '../../shell/UIService';
import { useLoginAppStore } from '../../shell/useLoginAppStore';
import { useLoginStore } from '../../shell/useLoginStore';
import {
  isPlatform,
  type LoginMethod,
  OtherPlatform,
  useThirdPartyLoginStore,
} from '../../shell/useThirdPartyLoginStore';
import { type Authorisation, platformSignIns } from './platformSignIns';

const nothingKnown: Authorisation = {
  ...{ code: '', token: '', avatar: '', displayName: '', email: '' },
  ...{ authCode: '', jwt: '', bizSeq: '' },
};

/** Hosts leave out what a platform didn't tell, or send null for it. */
const completed = (told: Partial<Authorisation>): Authorisation => ({
  ...nothingKnown,
  ...Object.fromEntries(Object.entries(told).filter(([, value]) => value)),
});

const { GOOGLE, FACEBOOK } = VerifyCodePlatform;

/** Signs in by the method whose icon was tapped, and keeps the icons in step with the form. */
export function useThirdPartyLogin(uiService: UIService, onOnePassLogin: () => void) {
  const region = useLoginAppStore(store => store.region);
  const loginType = useLoginStore(store => store.loginType);
  const { updateLoginType } = useLoginStore.getState();
  const { updateSupportLoginTypes, setSupportOnePass } = useThirdPartyLoginStore.getState();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const latestAttempt = useRef(0);

  useUpdateEffect(() => {
    updateSupportLoginTypes(loginType, region);
  }, [loginType, region]);

  async function signInWith(method: Platform): Promise<void> {
    const { waitsOnAndroid, authorise, signIn, platform, platformInfo } = platformSignIns[method];
    latestAttempt.current += 1;
    const attempt = latestAttempt.current;
    // Some platforms never answer, so a tap always starts anew. Only its own outcome counts then.
    const isLatest = () => attempt === latestAttempt.current;
    let info = nothingKnown;
    try {
      if (waitsOnAndroid && isAndroid()) uiService.showLoading();
      info = completed(await authorise(await accountOfSelectedCountry()));
      if (!isLatest()) return;
      await uiService.whileLoading(async () =>
        signIn(await accountOfSelectedCountry(), info, region?.abbr ?? ''),
      );
    } catch (error) {
      if (!isLatest()) return;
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
    else if ([GOOGLE, FACEBOOK].includes(param.platform) && email) bindPlatformEmailDirectly(param, email);
    else uiService.gotoForgetPasswordPage(ForgetPasswordType.BindEmail, param);
  }

  /** The platform vouches for the address, so that no code has to. */
  function bindPlatformEmailDirectly(binding: BindThirdPlatformParam, userName: string): void {
    const { platform, platformInfo, nickname, avatar } = binding;
    const request = { isPhoneType: false, userName, region, codeType: VerifyCodeRequestType.CONNECT };
    const param = Object.assign(new GetVerificationCodeParam(), request, {
      ...{ platform, platformInfo, nickname, avatar },
    });
    verifyCodeSubmit('', undefined, param);
  }

  async function openPlatform(method: Platform): Promise<void> {
    if (await getAccountRepository().isPlatformAppInstalled(method)) return signInWith(method);
    const { platform_wx_no_install, platform_ctid_no_install } = localizationStrings;
    if (method === Platform.Wechat) uiService.showToast(platform_wx_no_install);
    if (method === Platform.CTID) uiService.showToast(platform_ctid_no_install);
  }

  async function openOnePass(): Promise<void> {
    if (isHarmony() || (await isOnePassAvailable())) onOnePassLogin();
    else setSupportOnePass(false);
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
