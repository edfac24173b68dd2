import { Pressable, TextInput, View } from 'react-native';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { draw } from '../testing/draw';

test.each([
  ['a field past the button that empties it', false, 'Send'],
  ['a text area to the button below it', true, 'Add a picture'],
])('Tab leads from %s', async (_, multiline, next) => {
  draw(
    <>
      <View>
        <TextInput multiline={multiline} />
        <Pressable accessibilityRole="button" accessibilityLabel={multiline ? 'Add a picture' : 'Clear'} />
      </View>
      <Pressable accessibilityRole="button" accessibilityLabel="Send" />
    </>,
  );
  await page.getByRole('textbox').click();
  await userEvent.keyboard('{Tab}');
  await expect.element(page.getByRole('button', { name: next })).toHaveFocus();
});
