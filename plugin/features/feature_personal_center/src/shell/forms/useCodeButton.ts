import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { countDownStore, useCountDown } from '@norvane/ui/src/input/countDownStore';
import { useEffect } from 'react';

/** The button that sends a code, as the countdown leaves it. The countdown ends with the page. */
export function useCodeButton() {
  // `getCodeTitle` reads the texts itself. This draws the button anew when the language changes.
  useTexts(commonLocalizationStrings);
  const { getCodeTitle, isTimeCounting, isFirstTimeCounting } = useCountDown();
  useEffect(() => countDownStore.getState().clearCountDownStore, []);
  return { title: getCodeTitle(), isFree: !isTimeCounting, hasSent: !isFirstTimeCounting };
}
