import { Pressable } from 'react-native';
import { expect, test, vi } from 'vitest';
import { draw } from '../testing/draw';

test('a button takes touches as far beyond its bounds as it says', () => {
  const onPress = vi.fn();
  draw(
    <Pressable
      onPress={onPress}
      hitSlop={{ top: 10, left: 20 }}
      style={{ position: 'absolute', top: 50, left: 50, width: 30, height: 30 }}
    />,
  );
  const touch = (x: number, y: number) => (document.elementFromPoint(x, y) as HTMLElement | null)?.click();
  touch(31, 41);
  expect(onPress).toHaveBeenCalledTimes(1);
  touch(29, 41);
  touch(31, 39);
  touch(82, 60);
  expect(onPress).toHaveBeenCalledTimes(1);
});
