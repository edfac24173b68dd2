import { AppState } from 'react-native';

/** Waits until another app has answered, or until the user has come back from it without an answer. */
export function untilBack(answer: Promise<unknown>): Promise<void> {
  return new Promise(resolve => {
    const following = AppState.addEventListener('change', state => {
      if (state === 'active') end();
    });
    const end = () => {
      following.remove();
      resolve();
    };
    answer.then(end, end);
  });
}
