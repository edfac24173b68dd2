/*
 * Tells plug-ins the phone app's language and lets them change it, leaving the user's own choice
 * alone. `language` is read once at loading, `getLanguage` anew on each call.
 */
import type { LocalizationModuleSpec } from '../../packages/sdk/src/host/LocalizationModule';
import { errorFirstCallback, HostRefusal, takes } from '../hostModule';
import { language } from '../language';
import { eventSource } from './eventSource';

export const LocalizationModule: Record<keyof LocalizationModuleSpec, unknown> = {
  ...eventSource,
  language: language.inForce(),
  getLanguage: errorFirstCallback(1, language.inForce),
  setLanguage: takes(1, (code: string) => {
    if (!language.speak(code)) throw new HostRefusal(400, `This phone has no language "${code}"`);
  }),
};
