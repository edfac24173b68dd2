import { useEffect } from 'react';
import { NativeEventEmitter } from 'react-native';
import { LocalizationModule } from '../host/LocalizationModule';

/** Reports the language of the interface, now and after each change. HarmonyOS has simplified Chinese alone. */
export function useLanguage(callback: (code: string) => void): void {
  useEffect(() => {
    const localization = LocalizationModule;
    if (!localization) {
      callback('zh-Hans');
      return;
    }
    const ask = () =>
      localization.getLanguage((error, code) => {
        console.debug('获取语言设置', error, code);
        if (error) console.error(error);
        else callback(code);
      });
    ask();
    const subscription = new NativeEventEmitter(localization).addListener('langDidChange', ask);
    return () => subscription.remove();
  }, [callback]);
}
