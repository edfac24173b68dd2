/*
 * Checks in a real browser that texts shrink to fit their lines and that a text with a press
 * handler reacts to the Enter key.
 */
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { draw } from '../testing/draw';

test.each([
  [1, 'A title too long for one line'],
  [2, 'A title too long for one line, and even for another'],
])('letters shrink until %d lines hold the text, if asked to', async (numberOfLines, title) => {
  const style = { width: 140, fontSize: 16 };
  draw(
    <View>
      <Text numberOfLines={numberOfLines} style={style}>
        {title}
      </Text>
      <Text numberOfLines={numberOfLines} style={style} adjustsFontSizeToFit>
        {title}
      </Text>
    </View>,
  );
  // Elements come in page order: the plain text first, then the one that adjusts.
  const sizes = () =>
    page
      .getByText(title)
      .elements()
      .map(text => ({
        isCut: text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight,
        isSmaller: Number.parseFloat(getComputedStyle(text).fontSize) < 16,
      }));
  // The plain text must be cut, or the title would be too short to prove anything about the other.
  await expect.poll(sizes).toEqual([
    { isCut: true, isSmaller: false },
    { isCut: false, isSmaller: true },
  ]);
});

test('a link within a text opens by keyboard, too', async () => {
  const open = vi.fn();
  draw(
    <Text accessibilityRole="link" onPress={open}>
      Terms
    </Text>,
  );
  await expect.element(page.getByRole('link')).toBeVisible();
  // The text's key handler turns Enter into a click.
  await userEvent.keyboard('{Tab}{Enter}');
  expect(open).toHaveBeenCalledOnce();
});
