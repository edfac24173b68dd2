import { commonStringTables } from './commonStringTables';
import { localizedStringSet } from './LocalizedStringSet';

/** The texts of the SDK and the UI kit. `useLanguageStore` switches them. */
export const commonLocalizationStrings = localizedStringSet(commonStringTables);
