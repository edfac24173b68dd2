/*
 * Checks which touches count: those in the area that `hitSlop` adds, but not those on something
 * that has appeared under the finger. The added area must not extend what scrolls.
 */
import { Pressable, ScrollView } from 'react-native';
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
  // The button begins at 50, 50. With 20 more on the left and 10 above, its area begins at 30, 40,
  // so this point is just inside.
  touch(31, 41);
  expect(onPress).toHaveBeenCalledTimes(1);
  touch(29, 41);
  touch(31, 39);
  // No right margin is given, so the area ends with the button at 80.
  touch(82, 60);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a content doesn’t scroll because of what can be touched beyond its end', () => {
  const { page } = draw(
    <ScrollView style={{ height: 50 }}>
      <Pressable hitSlop={10} style={{ height: 50 }} />
    </ScrollView>,
  );
  expect(page.firstElementChild?.scrollHeight).toBe(50);
});

test('a finger that lifts presses nothing that has come under it meanwhile', () => {
  const { page, redraw } = draw(<Pressable style={{ height: 50 }} />);
  const touch = (type: string) => {
    const [target] = [page.firstElementChild as Element];
    const finger = new Touch({ identifier: 1, target, clientX: 20, clientY: 20 });
    const touches = type === 'touchstart' ? [finger] : [];
    return new TouchEvent(type, { bubbles: true, cancelable: true, touches, changedTouches: [finger] });
  };
  /** Returns whether the browser would click. */
  const press = (meanwhile = () => {}) => {
    page.firstElementChild?.dispatchEvent(touch('touchstart'));
    meanwhile();
    // `dispatchEvent` returns false once a listener has prevented the default, which here is the
    // click.
    return page.firstElementChild?.dispatchEvent(touch('touchend'));
  };
  expect(press()).toBe(true);
  const menu = <Pressable style={{ position: 'absolute', inset: 0 }} />;
  const covered = (
    <>
      <Pressable style={{ height: 50 }} />
      {menu}
    </>
  );
  // The menu now lies where the touch began, and neither it nor the button contains the other, so
  // the click is prevented.
  expect(press(() => redraw(covered))).toBe(false);
});
