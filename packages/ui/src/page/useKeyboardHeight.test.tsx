import { Text } from '@norvane/sdk/src/common/Text';
import { Platform } from 'react-native';
import { expect, onTestFinished, test } from 'vitest';
import { drawKit } from '../testing/drawKit';
import { useKeyboardHeight } from './useKeyboardHeight';

const Height = () => <Text>{useKeyboardHeight()}</Text>;

test.each([
  ['stands on the end of the window', { height: 400, screenY: innerHeight - 400 }, '400'],
  ['is attached, so that only a bar shows', { height: 400, screenY: innerHeight - 69 }, '69'],
  ['lies below the window', { height: 400, screenY: innerHeight + 20 }, '0'],
  ['floats', { height: 0, screenY: 0 }, '0'],
])('on an iPad whose keyboard %s, it covers what shows of it', async (_, place, covered) => {
  const { OS } = Platform;
  Platform.OS = 'ios';
  onTestFinished(() => {
    Platform.OS = OS;
  });
  const { page } = drawKit(<Height />);
  window.host.emit('keyboardWillShow', { endCoordinates: { height: 1, screenY: innerHeight - 1 } });
  await expect.poll(() => page.textContent).toBe('1');
  window.host.emit('keyboardWillShow', { endCoordinates: place });
  await expect.poll(() => page.textContent).toBe(covered);
});
