import { ImageBackground, Text } from 'react-native';
import { expect, test } from 'vitest';
import bundled from '../../packages/qxiot-sdk/src/ui/assets/images/general/ic_checked.png';
import { draw } from '../testing/draw';

test('a bundled picture fills what it is the background of', () => {
  const { page } = draw(
    <ImageBackground source={bundled} style={{ width: 200, alignSelf: 'flex-start' }}>
      <Text style={{ height: 100 }}>Over it</Text>
    </ImageBackground>,
  );
  const picture = page.querySelector('[style*="background-image"]')?.getBoundingClientRect();
  expect(picture).toMatchObject({ width: 200, height: 100 });
});
