import { authorisationError } from '@norvane/sdk/src/account/authorisationError';
import { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import { VerifyCodePlatform } from '@norvane/sdk/src/account/VerifyCodePlatform';
import { VerifyCodeRequestType } from '@norvane/sdk/src/account/VerifyCodeRequestType';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { QXApiExecption, ResponseErrorType } from '@norvane/sdk/src/errors/QXApiExecption';
import { patiently } from '@norvane/sdk/src/host/hostContract';
import { Platform } from '@norvane/sdk/src/host/Platform';
import { QXAuthTurboModule } from '@norvane/sdk/src/host/QXAuthTurboModule';
import { isAndroid, isHarmony } from '@norvane/sdk/src/platform/platform';
import { isChina } from '@norvane/sdk/src/region/isChina';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { dropLoads, loadOrder } from '@norvane/sdk/src/state/loadOrder';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useCallback, useEffect, useState } from 'react';
import { useVerifyCodeSubmit } from '../../codes/useVerifyCodeSubmit';
import { ForgetPasswordType } from '../../shell/ForgetPasswordType';
import { isPlatform, type LoginMethod, OtherPlatform } from '../../shell/LoginMethod';
import { LoginType } from '../../shell/LoginType';
import { say } from '../../shell/strings/localizationStrings';
import type { UIService } from '../../shell/UIService';
import { useLoginNavigation } from '../../shell/useLoginNavigation';
import { useLoginStore } from '../../shell/useLoginStore';
import { type Authorisation, platformSignIns } from './platformSignIns';
import { untilBack } from './untilBack';
import { useThirdPartyLoginStore } from './useThirdPartyLoginStore';

const nothingKnown: Authorisation = {
  code: '',
  token: '',
  avatar: '',
  displayName: '',
  email: '',
  authCode: '',
  jwt: '',
  bizSeq: '',
};

/**
 * Fills in an empty text for each missing value. Hosts may leave a value out or send null, even for the whole record.
 */
const completed = (told: Partial<Authorisation> | null | undefined): Authorisation => ({
  ...nothingKnown,
  ...Object.fromEntries(Object.entries(told ?? {}).filter(([, value]) => value)),
});

const { GOOGLE, FACEBOOK } = VerifyCodePlatform;

/** Signs in with the method whose icon was tapped. It also updates which icons are shown when the form changes. */
export function useThirdPartyLogin(uiService: UIService, onOnePassLogin: () => void) {
  const region = useLoginStore(store => store.region);
  const loginType = useLoginStore(store => store.loginType);
  const language = useLanguageStore(store => store.language);
  const { updateSupportLoginTypes, setSupportOnePass } = useThirdPartyLoginStore.getState();
  const verifyCodeSubmit = useVerifyCodeSubmit(uiService);
  const begin = useLatestOnPage();

  useEffect(
    () => void updateSupportLoginTypes(loginType, region),
    [loginType, region, updateSupportLoginTypes],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: start-up asks anew after each change of the language.
  useEffect(() => {
    if (!isHarmony()) patiently(QXAuthTurboModule)?.checkOnepassAvailable().then(setSupportOnePass);
  }, [language, setSupportOnePass]);

  async function signInWith(method: Platform): Promise<void> {
    const { waitsOnAndroid, authorise, signIn, platformInfo } = platformSignIns[method];
    const { region } = useLoginStore.getState();
    const { abbr } = region;
    let isLatest = begin();
    const answer = authorise(getAccountRepository(), abbr).then(completed);
    if (waitsOnAndroid && isAndroid()) {
      // A user who comes back without having decided can use the page again.
      await uiService.whileLoading(() => untilBack(answer));
      isLatest = begin();
    }
    let info = nothingKnown;
    try {
      info = await answer;
      if (!isLatest()) return;
      // Without this value the platform hasn't confirmed who the user is, so it counts as a refusal.
      if (!info[platformInfo]) throw authorisationError(method, undefined);
    } catch (error) {
      if (isLatest()) uiService.showError(error);
      return;
    }
    try {
      await uiService.signIn(account => signIn(account, info, abbr));
    } catch (error) {
      if (isUnknownUser(error)) bind(method, info, region);
      else uiService.showError(error);
    }
  }

  /** Links a platform's account that the cloud doesn't know yet to a phone number or an e-mail address. */
  function bind(method: Platform, info: Authorisation, region: LocalizedCountry): void {
    const { platform, platformInfo } = platformSignIns[method];
    const { avatar, displayName: nickname, authCode, bizSeq, email: userName } = info;
    const binding = { platform, platformInfo: info[platformInfo], authCode, bizSeq, avatar, nickname };
    const isInChina = isChina(region.abbr);
    if (!isInChina && [GOOGLE, FACEBOOK].includes(platform) && userName) {
      // The platform has confirmed the e-mail address, so no code is needed.
      const request = { isPhoneType: false, userName, region, codeType: VerifyCodeRequestType.CONNECT };
      verifyCodeSubmit('', undefined, Object.assign(new GetVerificationCodeParam(), binding, request));
      return;
    }
    uiService.goTo('ForgetPassword', {
      type: isInChina ? ForgetPasswordType.BindPhone : ForgetPasswordType.BindEmail,
      bindThirdPlatformParam: Object.assign(new BindThirdPlatformParam(), binding),
    });
  }

  async function openPlatform(method: Platform): Promise<void> {
    const isInstalled = await uiService.whileLoading(() =>
      getAccountRepository().isPlatformAppInstalled(method),
    );
    if (isInstalled) return signInWith(method);
    if (method === Platform.Wechat) uiService.showToast(say('platform_wx_no_install'));
    if (method === Platform.CTID) uiService.showToast(say('platform_ctid_no_install'));
  }

  async function openOnePass(): Promise<void> {
    // A platform that was asked before may still answer: that doesn't count any more.
    const isLatest = begin();
    const isAvailable = isHarmony() || (await QXAuthTurboModule?.checkOnepassAvailable());
    if (!isAvailable) setSupportOnePass(false);
    else if (isLatest()) onOnePassLogin();
  }

  return function onCLickThirdPartyLogin(method: LoginMethod): void {
    // A second tap can arrive before the loading overlay is rendered.
    if (useLoadingStore.getState().isLoading) return;
    const { updateLoginType } = useLoginStore.getState();
    if (isPlatform(method)) openPlatform(method).catch(uiService.showError);
    else if (method === OtherPlatform.ONEPASS) openOnePass();
    else updateLoginType(method === OtherPlatform.PHONE ? LoginType.PHONE : LoginType.EMAIL);
  };
}

/**
 * Some platforms never answer, or only long after the user has come back. Call the returned function when a sign-in
 * begins. What that returns tells whether its answer still counts: it doesn't once the user has started something else,
 * opened another page or closed the plug-in.
 */
function useLatestOnPage(): () => () => boolean {
  const navigation = useLoginNavigation();
  const [order] = useState(loadOrder);
  const begin = useCallback(() => dropLoads(order), [order]);
  useEffect(() => navigation.addListener('blur', begin), [navigation, begin]);
  useEffect(() => () => void begin(), [begin]);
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
