/*
 * Carries out what a tap on a platform asks for. Linking takes two steps: the platform hands over
 * a proof, then the cloud checks it within changeLink, which also updates the shared list.
 * Unlinking needs the second step only. Success is told by a toast, a failure in the first step
 * too, while a failure in the second goes to `showRefusal`.
 */
import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { codeOfError } from '@norvane/sdk/src/errors/codeOfError';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { incompleteAnswer } from '@norvane/sdk/src/errors/incompleteAnswer';
import { Platform } from '@norvane/sdk/src/host/Platform';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { useRef } from 'react';
import { getErrorMessage } from '../../shell/errors/getErrorMessage';
import { reportLate } from '../../shell/errors/reportFailure';
import { say } from '../../shell/strings/localizationStrings';
import type { ThirdParty } from './thirdParties';
import { changeLink, logTag } from './useBindThirdPartyAccountStore';

/** Links and unlinks third-party accounts. `showRefusal` opens a dialog with what the cloud has refused. */
export function useLinking(showRefusal: (message: Wording) => void) {
  const run = usePageTask();
  // Takes reportLate as well, so that a failed change is still told to users who have left the
  // page.
  const change = usePageTask(reportLate);
  const isMounted = useIsMounted();
  // Holds an empty object for each press, compared by identity. If press A gets no answer and the
  // user presses again as B, a late proof for A no longer matches and is dropped, so only B
  // reaches the cloud.
  const latestAttempt = useRef({});

  /** Asks the platform for a proof. Some never answer, so users can press again, and only the latest press counts. */
  async function authorised({ platform, linking }: ThirdParty) {
    if (!linking) return undefined;
    const attempt = {};
    latestAttempt.current = attempt;
    const isWanted = () => isMounted() && latestAttempt.current === attempt;
    try {
      const account = getAccountRepository();
      // Asked before authorising, so that a missing app gets its own message rather than that of a
      // failed authorisation.
      if (platform === Platform.Wechat && !(await run(() => account.isPlatformAppInstalled(platform)))) {
        if (isWanted()) useToastStore.getState().showToast(say('u_not_install_wechat'));
        return undefined;
      }
      // `proof` names the field to read: `code` for WeChat and Huawei, `jwt` for Apple. An empty
      // one is thrown into the catch below and ends like any failed authorisation.
      const { [linking.proof]: proof, authCode = '' } = await linking.authorise(account);
      if (!proof) throw incompleteAnswer(linking.proof);
      // With a `jwt` the code travels along as a second value. Otherwise the code is already the
      // proof, and the second value stays empty.
      return isWanted() ? { proof, authCode: linking.proof === 'jwt' ? authCode : '' } : undefined;
    } catch (error) {
      // Logged even for a press that no longer counts, whereas the toast is kept for the latest
      // one on an open page.
      QXLog.error(logTag, linking.logs.authorise, error);
      if (isWanted()) useToastStore.getState().showToast(say(linking.failure));
      return undefined;
    }
  }

  return {
    async link(party: ThirdParty): Promise<void> {
      const { serverName, linking } = party;
      const info = await authorised(party);
      // Whatever had to be said was said in `authorised`, so this ends quietly.
      if (!info) return;
      try {
        await change(() =>
          changeLink(serverName, true, () =>
            getProfileRepository().bindThirdPlatform(serverName, info.proof, info.authCode),
          ),
        );
        useToastStore.getState().showToast(say('u_bind_success'));
      } catch (error) {
        QXLog.error(logTag, linking?.logs.link, error);
        const isTaken = codeOfError(error) === ErrorCode.THIRD_PARTY_ACCOUNT_ALREADY_BIND_NORVANE;
        showRefusal(say(isTaken ? 'error2029' : 'u_third_party_bind_failed'));
      }
    },
    async unlink({ platform, serverName }: ThirdParty): Promise<void> {
      try {
        await change(() =>
          changeLink(serverName, false, () => getProfileRepository().unbindThirdPlatform(serverName)),
        );
        useToastStore.getState().showToast(say('u_unbind_success'));
      } catch (error) {
        QXLog.error(logTag, `解绑${platform}失败:`, error);
        // Unlinking has no special case for a code, so the wording comes from the general mapping
        // of errors.
        showRefusal(getErrorMessage(error));
      }
    },
  };
}
