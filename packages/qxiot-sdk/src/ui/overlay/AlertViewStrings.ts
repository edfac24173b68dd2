import { commonStringTables } from '@norvane/sdk/src/strings/commonStringTables';
import { languageWithTexts } from '@norvane/sdk/src/strings/languageWithTexts';
import { ConfigLoader } from '../ConfigLoader';

/** Where dialogs of device plug-ins say less than those of the phone app. */
const shorterOk = ['es', 'es-LA', 'tr'];

/** The plug-in's language, which needn't be the phone's. */
function read() {
  const language = languageWithTexts(ConfigLoader.currentLang, commonStringTables);
  const texts = commonStringTables[language as keyof typeof commonStringTables]();
  return { language, texts };
}

/** In the language at the moment of reading. */
export const AlertViewStrings = {
  get alertOk() {
    const { language, texts } = read();
    return shorterOk.includes(language) ? 'OK' : texts.u_confirm;
  },
  get alertCancel() {
    return read().texts.u_cancel;
  },
};
