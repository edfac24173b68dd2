import type { NativeModule } from 'react-native';
import { tableModule } from '../platform/modules';

/** Also the source of "langDidChange". */
export interface LocalizationModuleSpec extends NativeModule {
  /** The language of the interface when the plug-in started. */
  readonly language?: string;
  getLanguage(callback: (error: unknown, code: string) => void): void;
}

export const LocalizationModule = tableModule<LocalizationModuleSpec>('LocalizationModule', []);
