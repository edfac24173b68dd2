import type { TextKey } from '../../shell/strings/localizationStrings';
import type * as images from '../../shell/theme/lightImages';

/** A voice assistant that can control the user's appliances. */
export interface SpeakerTutorialCard {
  /** A proper name, or the key of a text. */
  name: string;
  nameKey?: TextKey;
  icon: keyof typeof images;
  /** Chooses the tutorial on the file server. Without one, the phone app has a page for the assistant. */
  query?: string;
}

const alexa: SpeakerTutorialCard = { name: 'Alexa', icon: 'alexa' };
const googleHome: SpeakerTutorialCard = {
  name: 'Google Home',
  icon: 'googlehome',
  query: 'lang=en-google-home',
};
const googleAssistant: SpeakerTutorialCard = {
  name: 'Google Assistant',
  icon: 'assistant',
  query: 'lang=en-google-assistant',
};

const china: SpeakerTutorialCard[] = [
  { name: '小爱同学', icon: 'xiaoai', query: 'type=xiaoai' },
  { name: '天猫精灵', icon: 'tianmao', query: 'type=tianmao' },
  { name: '小度', icon: 'xiaodu', query: 'type=xiaodu' },
];
const japan = [{ ...googleHome, query: 'lang=ja-google-home' }, alexa];
const russia = [
  { name: 'Yandex', icon: 'yandex', query: 'lang=ru-yandex' } as const,
  googleHome,
  googleAssistant,
  alexa,
];

/** What the user's region offers. */
export function speakerCards({ country = '', countryCode = '' }): SpeakerTutorialCard[] {
  if (countryCode === '86') return china;
  if (countryCode === '81' && country === 'JP') return japan;
  if (countryCode === '7' && country === 'RU') return russia;
  return [googleHome, googleAssistant, alexa];
}

export const siri: SpeakerTutorialCard = { name: 'Siri', nameKey: 'i_siri_shortcut', icon: 'siri' };
