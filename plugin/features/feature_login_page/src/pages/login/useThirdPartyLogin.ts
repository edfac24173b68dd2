import { authorisationError } from '@norvane/sdk/src/account/authorisationError';
import { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { VerifyCodePlatform, VerifyCodeRequestType } from '@norvane/sdk/src/account/enums';
import { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXApiExecption, ResponseErrorType } from '@norvane/sdk/src/errors/QXApiExecption';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { Platform } from '@norvane/sdk/src/host/Platform';
import { QXAuthTurboModule } from '@norvane/sdk/src/host/QXAuthTurboModule';
import { isAndroid, isHarmony } from '@norvane/sdk/src/platform/platform';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useCallback, useEffect, useRef } from 'react';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import { isPlatform, type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import { LoginType } from '../../shell/LoginType';
import { say } from '../../shell/strings/localizationStrings';
import type { UIService } from '../../shell/UIService';
import { useLoginNavigation } from '../../shell/useLoginNavigation';
import { useLoginStore } from '../../shell/useLoginStore';
import { isOnePassAvailable } from './isOnePassAvailable';
import { type Authorisation, platformSignIns } from './platformSignIns';
import { untilBack } from './untilBack';
import { useThirdPartyLoginStore } from './useThirdPartyLoginStore';

const nothingKnown: Authorisation = {
  ...{ code: '', token: '', avatar: '', displayName: '', email: '' },
  ...{ authCode: '', jwt: '', bizSeq: '' },
};

/** Hosts leave out what a platform didn't tell, or send null for it, or for all. */
const completed = (told: Partial<Authorisation> | null | undefined): Authorisation => ({
  ...nothingKnown,
  ...Object.fromEntries(Object.entries(told ?? {}).filter(([, value]) => value)),
});

const { GOOGLE, FACEBOOK } = VerifyCodePlatform;

/** Signs in by the method whose icon was tapped, and keeps the icons in step with the form. */
export function useThirdPartyLogin(uiService: UIService, onOnePassLogin: () => void) {
  const region = useLoginStore(store => store.region);
  const loginType = useLoginStore(store => store.loginType);
  const { updateSupportLoginTypes, setSupportOnePass } = useThirdPartyLoginStore.getState();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const begin = useLatestOnPage();

  useEffect(
    () => void updateSupportLoginTypes(loginType, region),
    [loginType, region, updateSupportLoginTypes],
  );
  useEffect(() => {
    if (!isHarmony()) patiently(QXAuthTurboModule)?.checkOnepassAvailable().then(setSupportOnePass);
  }, [setSupportOnePass]);

  async function signInWith(method: Platform): Promise<void> {
    // A second tap can arrive before the loading overlay is rendered.
    if (useLoadingStore.getState().isLoading) return;
    const { whileLoading } = uiService;
    const { waitsOnAndroid, authorise, signIn, platform, platformInfo } = platformSignIns[method];
    const account = getAccountRepository();
    const { abbr } = region;
    let isLatest = begin();
    const answer = authorise(account, abbr).then(completed);
    if (waitsOnAndroid && isAndroid()) {
      // Whoever comes back without having decided can go on.
      await whileLoading(() => untilBack(answer));
      isLatest = begin();
    }
    let info = nothingKnown;
    try {
      info = await answer;
      if (!isLatest()) return;
      // A platform that vouches for nobody has refused.
      if (!info[platformInfo]) throw authorisationError(method, undefined);
    } catch (error) {
      if (isLatest()) uiService.showError(error);
      return;
    }
    try {
      await whileLoading(() => signIn(account, info, abbr));
    } catch (error) {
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
  function bind(bindThirdPlatformParam: BindThirdPlatformParam, email: string): void {
    if (isChina(region.abbr)) {
      uiService.gotoForgetPasswordPage({ type: ForgetPasswordType.BindPhone, bindThirdPlatformParam });
    } else if ([GOOGLE, FACEBOOK].includes(bindThirdPlatformParam.platform) && email) {
      bindPlatformEmailDirectly(bindThirdPlatformParam, email);
    } else {
      uiService.gotoForgetPasswordPage({ type: ForgetPasswordType.BindEmail, bindThirdPlatformParam });
    }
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
    if (method === Platform.Wechat) uiService.showToast(say('platform_wx_no_install'));
    if (method === Platform.CTID) uiService.showToast(say('platform_ctid_no_install'));
  }

  async function openOnePass(): Promise<void> {
    begin();
    if (isHarmony() || (await isOnePassAvailable())) onOnePassLogin();
    else setSupportOnePass(false);
  }

  return function onCLickThirdPartyLogin(method: LoginMethod): void {
    const { updateLoginType } = useLoginStore.getState();
    if (isPlatform(method)) openPlatform(method).catch(uiService.showError);
    else if (method === OtherPlatform.ONEPASS) openOnePass();
    else updateLoginType(method === OtherPlatform.PHONE ? LoginType.PHONE : LoginType.EMAIL);
  };
}

/**
 * Some platforms never answer, or long after the user is back from them. Call it when something begins; what it returns
 * tells whether nothing else was begun since: another task, or a visit of another page.
 */
function useLatestOnPage(): () => () => boolean {
  const navigation = useLoginNavigation();
  const latest = useRef({});
  const begin = useCallback(() => {
    const begun = {};
    latest.current = begun;
    return () => latest.current === begun;
  }, []);
  useEffect(() => navigation.addListener('blur', begin), [navigation, begin]);
  useEffect(
    () =>
      useLoadingStore.subscribe(({ isLoading }) => {
        if (isLoading) begin();
      }),
    [begin],
  );
  return begin;
}

const isUnknownUser = (error: unknown) =>
  error instanceof QXApiExecption &&
  error.type === ResponseErrorType.ApiError &&
  codeOfError(error) === ErrorCode.USER_NOT_EXISTED;
