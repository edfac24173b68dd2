import type { NativeModule } from 'react-native';
import { quick } from '../limits/limits';
import { tableModule } from '../platform/modules';
import { hostContract } from './hostContract';

/** Also the source of "langDidChange". */
export interface LocalizationModuleSpec extends NativeModule {
  /** The language of the interface when the plug-in started. */
  readonly language?: string;
  getLanguage(callback: (error: unknown, code: string) => void): void;
  /** Takes a code of this system, or "default" for the language of the phone. */
  setLanguage(code: string): Promise<unknown>;
}

export const LocalizationModule = hostContract(
  tableModule<LocalizationModuleSpec>('LocalizationModule', []),
  { setLanguage: quick },
);
