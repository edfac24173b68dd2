import { useEffect } from 'react';
import { NativeEventEmitter } from 'react-native';
import { isPlainText } from '../host/hostContract';
import { LocalizationModule } from '../host/LocalizationModule';
import { QXLog } from '../log/QXLog';
import { loadOrder } from '../state/loadOrder';

/**
 * Calls back with the phone app's language, now and after each change. The phone may take any time to answer; the last
 * language stays until then. On HarmonyOS, it is always simplified Chinese.
 */
export function useLanguage(callback: (code: string) => void): void {
  useEffect(() => {
    const localization = LocalizationModule;
    if (!localization) {
      callback('zh-Hans');
      return;
    }
    const beginAnswer = loadOrder();
    const ask = () => {
      const takeOver = beginAnswer();
      localization.getLanguage((error, code) => {
        QXLog.info('获取语言设置', error, code);
        if (error || !code || !isPlainText(code)) QXLog.error('getLanguage', error);
        else if (takeOver()) callback(code);
      });
    };
    ask();
    const subscription = new NativeEventEmitter(localization).addListener('langDidChange', ask);
    return () => subscription.remove();
  }, [callback]);
}
