import type { NativeModule } from 'react-native';
import { quick } from '../limits/limits';
import { withinLimit } from '../limits/withinLimit';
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

const host = hostContract(tableModule<LocalizationModuleSpec>('LocalizationModule', []), {
  setLanguage: quick,
});

export const LocalizationModule = host && alwaysAnswering(host);

const isCode = (code: unknown) => typeof code === 'string' && code !== '';

/** Where the host fails, knows none or says nothing, the language is still the one that it told last. */
function alwaysAnswering(module: LocalizationModuleSpec): LocalizationModuleSpec {
  let latest = module.language || 'en';

  async function getLanguage(callback: (error: null, code: string) => void): Promise<void> {
    const answer = new Promise<string>((resolve, reject) =>
      module.getLanguage((error, code) => (isCode(code) && !error ? resolve(code) : reject(error))),
    );
    try {
      latest = await withinLimit(answer, quick);
    } catch (error) {
      console.error('getLanguage', error);
    }
    callback(null, latest);
  }

  const answering = { language: latest, getLanguage };
  return new Proxy(module, {
    get: (target, name) => Reflect.get(name in answering ? answering : target, name),
  });
}
