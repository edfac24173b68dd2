import { emitToPlugin } from './emitToPlugin';
import { languages, reportedCode } from './languages';
import { parameters } from './parameters';
import { setting } from './setting';

const tell = () => emitToPlugin('langDidChange');
const { language: given, system } = parameters;

const ofPhone = setting('language', { usual: 'en', given, tell });

/** "default" is the language of the phone; all else is a code of this system. */
export interface Chosen {
  /** What the phone app remembers as the user's choice. */
  byUser: string;
  /** What its pages and plug-ins speak. */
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

/** The app speaks as the phone does until a user chooses otherwise. */
export const language = {
  /** The code of the language in force, as this system reports it. */
  inForce() {
    const { spoken } = chosen.get();
    return spoken === 'default' ? reportedCode(ofPhone.get(), system) : spoken;
  },
  choice: () => chosen.get().byUser,
  /** Answers whether this system knows the code. */
  speak(code: string): boolean {
    if (isKnown(code)) chosen.set({ ...chosen.get(), spoken: code });
    return isKnown(code);
  },
  choose(code: string): boolean {
    if (isKnown(code)) chosen.set({ byUser: code, spoken: code });
    return isKnown(code);
  },
};
