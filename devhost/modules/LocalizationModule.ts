import type { LocalizationModuleSpec } from '../../packages/sdk/src/host/LocalizationModule';
import { errorFirstCallback } from '../hostModule';
import { language } from '../settings';
import { eventSource } from './eventSource';

export const LocalizationModule: Record<keyof LocalizationModuleSpec, unknown> = {
  ...eventSource,
  language: language.get(),
  getLanguage: errorFirstCallback(1, language.get),
};
