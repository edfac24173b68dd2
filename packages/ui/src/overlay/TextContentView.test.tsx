import { TextInput, View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { drawKit } from '../testing/drawKit';
import { TextContentView } from './TextContentView';

const content = (title: string) => (
  <View style={{ height: 200 }}>
    <TextContentView title={title}>
      <TextInput style={{ marginTop: 300, height: 40 }} />
      <View style={{ height: 300 }} />
    </TextContentView>
  </View>
);

test('a new title, be it in another language, begins at the top and leaves the keyboard open', async () => {
  const { redraw } = drawKit(content('Name'));
  const field = page.getByRole('textbox');
  await field.click();
  const top = () => field.element().getBoundingClientRect().top;
  const scrolled = top();
  redraw(content('Nombre'));
  await expect.poll(top).toBeGreaterThan(scrolled);
  expect(document.activeElement).toBe(field.element());
});
