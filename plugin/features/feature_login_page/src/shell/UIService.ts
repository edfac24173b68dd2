import type { BindThirdPlatformParam } from '@norvane/sdk/src/account/BindThirdPlatformParam';
import type { GetVerificationCodeParam } from '@norvane/sdk/src/account/GetVerificationCodeParam';
import type { ResetPasswordParam } from '@norvane/sdk/src/account/ResetPasswordParam';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useEffect, useMemo, useRef } from 'react';
import { parseMsgByErro } from './errors/parseMsgByErro';
import type { ForgetPasswordType } from './ForgetPasswordType';
import type { LoginType } from './LoginType';
import { type LoginRoutes, PageName } from './PageName';
import { type LoginNavigation, useLoginNavigation } from './useLoginNavigation';

/** What the sign-in flows show and where they lead, without knowing stores or navigation. */
export interface UIService {
  showLoading(): void;
  hideLoading(): void;
  /** Shows that the plug-in is busy until the task has ended, well or badly. */
  whileLoading<Result>(task: () => Promise<Result>): Promise<Result>;
  showToast(message: string): void;
  /** Tells the user what an error means. */
  showError(error: unknown): void;
  /** The host has taken over the session already. */
  loginSuccess(): void;
  gotoVerifyCodePage(getVerificationCodeParam: GetVerificationCodeParam): void;
  gotoNewDeviceLoginPage(username: string, isPhoneType: boolean, region: LocalizedCountry): void;
  gotoPasswordSetupPage(
    resetPasswordParam?: ResetPasswordParam,
    getVerificationCodeParam?: GetVerificationCodeParam,
    verificationCode?: string,
  ): void;
  gotoBindCompletePage(
    type: LoginType,
    username: string,
    code: string,
    getVerificationCodeParam: GetVerificationCodeParam,
    bindThirdPlatformParam: BindThirdPlatformParam,
  ): void;
  gotoForgetPasswordPage(
    type: ForgetPasswordType,
    bindThirdPlatformParam?: BindThirdPlatformParam,
    userName?: string,
  ): void;
  gotoAgreementPage(pageUrl: string, pageTitle?: string): void;
}

/**
 * The service of one page. A late answer to a page that is gone neither shows a message nor leads anywhere; it still
 * hides the loading overlay, which would block every other page.
 */
function createUIService(navigation: LoginNavigation, isOpen: () => boolean): UIService {
  const goto = <Name extends keyof LoginRoutes>(page: Name, parameters: LoginRoutes[Name]) => {
    if (isOpen()) navigation.navigate(page as PageName.VerifyCode, parameters as LoginRoutes['VerifyCode']);
  };
  const showToast = (message: string) => {
    if (isOpen()) useToastStore.getState().showToast(message);
  };
  const { showLoading, hideLoading } = useLoadingStore.getState();
  return {
    showLoading,
    hideLoading,
    async whileLoading(task) {
      showLoading();
      try {
        return await task();
      } finally {
        hideLoading();
      }
    },
    showToast,
    showError: error => showToast(parseMsgByErro(error)),
    loginSuccess: () => QXLog.info('Login success'),
    gotoVerifyCodePage: getVerificationCodeParam => goto(PageName.VerifyCode, { getVerificationCodeParam }),
    gotoNewDeviceLoginPage: (username, isPhoneType, region) =>
      goto(PageName.NewDeviceLogin, { username, isPhoneType, region }),
    gotoPasswordSetupPage: (resetPasswordParam, getVerificationCodeParam, verificationCode) =>
      goto(PageName.PasswordSetup, { resetPasswordParam, getVerificationCodeParam, verificationCode }),
    gotoBindCompletePage: (type, username, code, getVerificationCodeParam, bindThirdPlatformParam) =>
      goto(PageName.BindComplete, {
        type,
        username,
        code,
        getVerificationCodeParam,
        bindThirdPlatformParam,
      }),
    gotoForgetPasswordPage: (type, bindThirdPlatformParam, userName) =>
      goto(PageName.ForgetPassword, { type, bindThirdPlatformParam, userName }),
    gotoAgreementPage: (pageUrl, pageTitle = '') => goto(PageName.Agreement, { pageUrl, pageTitle }),
  };
}

export function useUIService(): UIService {
  const navigation = useLoginNavigation();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useMemo(() => createUIService(navigation, () => isOpen.current), [navigation]);
}
