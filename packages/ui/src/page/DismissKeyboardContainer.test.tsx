/*
 * Focuses a field, then touches the text beside it twice: the first touch only closes the
 * keyboard, and the second passes through to the view around the container.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { TextInput, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { DismissKeyboardContainer } from './DismissKeyboardContainer';

test('a touch beside the fields closes the keyboard, and is left to what scrolls while there is none', async () => {
  const touched = vi.fn();
  // This outer view stands for a scroll view: it takes any touch that the container declines.
  drawKit(
    <View onStartShouldSetResponder={() => true} onResponderRelease={touched}>
      <DismissKeyboardContainer>
        <Text>Name</Text>
        <TextInput />
      </DismissKeyboardContainer>
    </View>,
  );
  const field = page.getByRole('textbox');
  await field.click();
  await page.getByText('Name').click();
  await expect.element(field).not.toHaveFocus();
  expect(touched).not.toHaveBeenCalled();
  await page.getByText('Name').click();
  await expect.poll(() => touched.mock.calls.length).toBe(1);
});
