import { isAndroid } from '../platform/platform';

/** Only Android knows tabs. Other phones would read a tab's text alone, so there it is a button. */
export const tabRoles = isAndroid()
  ? ({ list: 'tablist', tab: 'tab' } as const)
  : ({ list: undefined, tab: 'button' } as const);
