import { Text } from '@norvane/sdk/src/common/Text';
import { TextInput } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { ModalInputContentView } from './ModalInputContentView';

test('a panel with a field rides on the keyboard, which a touch beside the field closes', async () => {
  await new Promise<void>(shown =>
    drawKit(
      <ModalInputContentView visible contentAlignment="top" onModalShow={shown}>
        <Text>Name</Text>
        <TextInput />
      </ModalInputContentView>,
    ),
  );
  const field = page.getByRole('textbox');
  const place = () => {
    const panel = field.element().parentElement?.getBoundingClientRect();
    return { top: panel?.top, spaceBelow: panel && window.innerHeight - panel.bottom };
  };
  await field.click();
  await expect.poll(place).toMatchObject({ spaceBelow: 300 });
  // A floating keyboard covers nothing.
  window.host.emit('keyboardDidShow', { endCoordinates: { height: -20 } });
  await expect.poll(place).toMatchObject({ top: 34 });
  // The navigation bar is missing in what Android tells.
  window.host.emit('keyboardDidShow', { endCoordinates: { height: 280 } });
  await expect.poll(place).toMatchObject({ spaceBelow: 300 });
  await page.getByText('Name').click();
  await expect.poll(place).toMatchObject({ top: 34 });
});
