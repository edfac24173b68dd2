import { emitToPlugin } from './emitToPlugin';
import { languages, reportedCode } from './languages';
import { parameters } from './parameters';
import { setting } from './setting';

const tell = () => emitToPlugin('langDidChange');
const { language: given, system } = parameters;

const ofPhone = setting('language', { usual: 'en', given, tell });

/** Both are language codes of this system, or "default" for the language of the phone. */
export interface Chosen {
  /** The user's choice, as the phone app shows it. */
  byUser: string;
  /** The language of the phone app and its plug-ins. */
  spoken: string;
}

const none: Chosen = { byUser: 'default', spoken: 'default' };
const chosen = setting('chosenLanguage', {
  usual: none,
  given: given === undefined ? undefined : none,
  tell,
});

const isKnown = (code: string) =>
  code === 'default' || languages.some(language => reportedCode(language, system) === code);

/** The phone app's language. It follows the phone until the user chooses another one. */
export const language = {
  /** The code of the current language, as this system reports it. */
  inForce() {
    const { spoken } = chosen.get();
    return spoken === 'default' ? reportedCode(ofPhone.get(), system) : spoken;
  },
  choice: () => chosen.get().byUser,
  /** Changes the language without changing the user's choice. Returns false for an unknown code. */
  speak(code: string): boolean {
    if (isKnown(code)) chosen.set({ ...chosen.get(), spoken: code });
    return isKnown(code);
  },
  choose(code: string): boolean {
    if (isKnown(code)) chosen.set({ byUser: code, spoken: code });
    return isKnown(code);
  },
};
