import { isIOS } from '@norvane/sdk/src/platform/platform';

/** The pages that link a phone number or an e-mail address. On iOS, each of them holds a stack of its own. */
export const bindPages = isIOS()
  ? ({ mobile: 'UIBindMobileNavigationPage', email: 'UIBindEmailNavigationPage' } as const)
  : ({ mobile: 'QXBindMobileView', email: 'QXBindEmailView' } as const);
