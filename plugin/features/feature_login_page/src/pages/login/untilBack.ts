import { personal } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { AppState } from 'react-native';

/**
 * Waits until another app has answered, or until the user has come back from it without an answer. Some apps never
 * answer, so the wait ends after the usual time for what a person does.
 */
export function untilBack(answer: Promise<unknown>): Promise<void> {
  return new Promise(resolve => {
    const following = AppState.addEventListener('change', state => {
      if (state === 'active') end();
    });
    const end = () => {
      following.remove();
      resolve();
    };
    withinLimit(answer, personal).then(end, end);
  });
}
