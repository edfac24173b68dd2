import { areAgreementsRenewed } from '@norvane/sdk/src/agreement/areAgreementsRenewed';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { type RunPageTask, usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useMemo } from 'react';
import { parseMsgByErro } from './errors/parseMsgByErro';
import { type LoginRoutes, PageName } from './PageName';
import { useLoginNavigation } from './useLoginNavigation';
import { useLoginStore } from './useLoginStore';

type Open<Name extends keyof LoginRoutes> = (parameters: LoginRoutes[Name]) => void;

/** Lets the sign-in flows show messages and open pages, without knowing stores or navigation. */
export interface UIService {
  /** Runs a task under the loading overlay. If the page closes meanwhile, the code after it doesn't run. */
  whileLoading: RunPageTask;
  showToast(message: Wording): void;
  /** Shows an error to the user. If consent is missing, it opens the page that asks for it. */
  showError(error: unknown): void;
  /** Called after the host has taken over the session. */
  loginSuccess(): void;
  gotoVerifyCodePage: Open<'VerifyCode'>;
  gotoNewDeviceLoginPage: Open<'NewDeviceLogin'>;
  gotoPasswordSetupPage: Open<'PasswordSetup'>;
  gotoBindCompletePage: Open<'BindComplete'>;
  gotoForgetPasswordPage: Open<'ForgetPassword'>;
  gotoAgreementPage: Open<'Agreement'>;
}

/** The service for the calling page. */
export function useUIService(): UIService {
  const { navigate } = useLoginNavigation();
  const whileLoading = usePageTask();
  return useMemo(() => {
    const { showToast } = useToastStore.getState();
    return {
      whileLoading,
      showToast,
      showError(error) {
        showToast(parseMsgByErro(error));
        if (!areAgreementsRenewed(error)) return;
        useLoginStore.getState().agreementsRenewed();
        navigate(PageName.Login);
      },
      loginSuccess() {
        QXLog.info('Login success');
        useLoginStore.getState().signedIn();
      },
      gotoVerifyCodePage: parameters => navigate(PageName.VerifyCode, parameters),
      gotoNewDeviceLoginPage: parameters => navigate(PageName.NewDeviceLogin, parameters),
      gotoPasswordSetupPage: parameters => navigate(PageName.PasswordSetup, parameters),
      gotoBindCompletePage: parameters => navigate(PageName.BindComplete, parameters),
      gotoForgetPasswordPage: parameters => navigate(PageName.ForgetPassword, parameters),
      gotoAgreementPage: parameters => navigate(PageName.Agreement, parameters),
    };
  }, [navigate, whileLoading]);
}
