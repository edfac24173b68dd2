import type { NativeModule } from 'react-native';
import { needed } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** The phone app's language. This module also emits "langDidChange". */
export interface LocalizationModuleSpec extends NativeModule {
  /** The app's language at the time when the plug-in started. */
  readonly language?: string;
  getLanguage(callback: (error: unknown, code: string) => void): void;
  /** `code` is one of the personal center's `languages.ts`, or "default" for the phone's language. */
  setLanguage(code: string): Promise<unknown>;
}

export const LocalizationModule = hostContract(
  tableModule<LocalizationModuleSpec>('LocalizationModule', []),
  { setLanguage: needed },
);
