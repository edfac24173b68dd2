import { UserAuthType } from '@norvane/sdk/src/account/UserAuthType';
import { lostConnection } from '@norvane/sdk/src/errors/lostConnection';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isIOS } from '@norvane/sdk/src/platform/platform';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { CommonActions, StackActions } from '@react-navigation/native';
import { reportFailure } from '../errors/reportFailure';
import type { RouteName } from '../routes';
import { useProfileNavigation } from '../useProfileNavigation';
import { syncUserInfo } from '../user/syncUserInfo';
import { useInfoStore } from '../user/useInfoStore';
import { bindPages } from './bindPages';
import { type Question, questions } from './Question';
import { tellsWaysToProve, waysToProve } from './waysToProve';

interface Asking extends Question {
  /** Opens in place of the page that asks, for one that shows nothing without the proof. */
  replaces?: boolean;
}

/** For pages that change the account's security: `startAuth` asks the user for the proof that this needs. */
export function useAuth() {
  const navigation = useProfileNavigation();
  const run = usePageTask();
  return {
    async startAuth({ replaces, ...question }: Asking): Promise<void> {
      QXLog.info('startAuth', question.source);
      const kept = useInfoStore.getState();
      const user = tellsWaysToProve(kept) ? kept : await run(syncUserInfo);
      if (user?.hasPassword === undefined) {
        reportFailure('startAuth', lostConnection());
        return;
      }
      const ways = waysToProve(user);
      // Users who only ever signed in through a third party first link an address to which a code can be sent.
      const page = ways.length === 0 ? bindPages.email : firstPage(ways);
      const asked = ways.length === 0 ? undefined : { ticket: questions.give(question) };
      navigation.dispatch(
        replaces ? StackActions.replace(page, asked) : CommonActions.navigate(page, asked, { pop: true }),
      );
    },
  };
}

/** Users with several ways to prove themselves choose one on a page of its own. */
function firstPage([way, ...others]: UserAuthType[]): RouteName {
  if (others.length === 0 && way === UserAuthType.MOBILE) return 'QXAuthenticationByMobileView';
  if (others.length === 0 && way === UserAuthType.EMAIL) return 'QXAuthenticationByEmailView';
  return isIOS() ? 'UIAuthNavigationPage' : 'QXAuthenticationView';
}
