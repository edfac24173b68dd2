import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { areAgreementsRenewed } from '@norvane/sdk/src/agreement/areAgreementsRenewed';
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { type RunPageTask, usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useMemo } from 'react';
import { parseMsgByErro } from './errors/parseMsgByErro';
import { PageName } from './PageName';
import { type LoginNavigation, useLoginNavigation } from './useLoginNavigation';
import { useLoginStore } from './useLoginStore';

/**
 * Lets the sign-in flows show messages and open pages, without knowing stores or navigation. Once the page has closed,
 * none of this does anything.
 */
export interface UIService {
  isPageOpen(): boolean;
  /** Runs a task under the loading overlay. If the page closes meanwhile, the code after it doesn't run. */
  whileLoading: RunPageTask;
  showToast(message: Wording): void;
  /** Shows an error to the user. If consent is missing, it opens the page that asks for it. */
  showError(error: unknown): void;
  /**
   * Signs in under the loading overlay. If the page closes meanwhile, the host doesn't get the session. Afterwards, the
   * consent is taken back, so that another tap doesn't sign in again.
   */
  signIn(request: (account: AccountRepository) => Promise<void>): Promise<void>;
  goTo: LoginNavigation['navigate'];
}

/** The service for the calling page. */
export function useUIService(): UIService {
  const { navigate } = useLoginNavigation();
  const whileLoading = usePageTask();
  const isPageOpen = useIsMounted();
  return useMemo(() => {
    const whileOpen =
      <Argument>(act: (argument: Argument) => void) =>
      (argument: Argument) => {
        if (isPageOpen()) act(argument);
      };
    const showToast = whileOpen(useToastStore.getState().showToast);
    return {
      isPageOpen,
      whileLoading,
      signIn: request =>
        whileLoading(async () => {
          await request(getAccountRepository().whileWanted(isPageOpen));
          useLoginStore.getState().takeConsentBack();
        }),
      showToast,
      showError: whileOpen(error => {
        QXLog.error('showError', error);
        showToast(parseMsgByErro(error));
        if (!areAgreementsRenewed(error)) return;
        useLoginStore.getState().takeConsentBack();
        navigate(PageName.Login);
      }),
      goTo: (...page) => {
        if (isPageOpen()) navigate(...page);
      },
    };
  }, [navigate, whileLoading, isPageOpen]);
}
