import { personal } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { AppState } from 'react-native';

/** Waits for what another app answers, if it ever does, or until the user is back from there without an answer. */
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
