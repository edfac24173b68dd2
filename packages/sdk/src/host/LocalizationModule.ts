import { tableModule } from '../platform/modules';

export interface LocalizationModuleSpec {
  getLanguage(callback: (error: unknown, code: string) => void): void;
}

export const LocalizationModule = tableModule<LocalizationModuleSpec>('LocalizationModule', []);
