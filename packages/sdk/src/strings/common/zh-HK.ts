import type { CommonTable } from './zh-Hans';
import { zhHant } from './zh-Hant';

/** Hong Kong reads traditional Chinese with some words of its own. */
export const zhHK: CommonTable = {
  ...zhHant,
  u_please_wait: '請稍候...',
};
