import { isIOS } from '@norvane/sdk/src/platform/platform';

/** Where a phone number and an e-mail address are linked: iOS shows each flow in a stack of its own. */
export const bindPages = isIOS()
  ? ({ mobile: 'UIBindMobileNavigationPage', email: 'UIBindEmailNavigationPage' } as const)
  : ({ mobile: 'QXBindMobileView', email: 'QXBindEmailView' } as const);
