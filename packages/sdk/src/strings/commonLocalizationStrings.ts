import type { zhHans } from './common/zh-Hans';
import { commonStringTables } from './commonStringTables';
import { localizedStringSet, type Texts } from './LocalizedStringSet';

export type CommonTexts = Texts<keyof typeof zhHans>;

/** The texts of the SDK and the UI kit. */
export const commonLocalizationStrings = localizedStringSet(commonStringTables);
