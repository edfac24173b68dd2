import { draw } from '@norvane/devhost/testing/draw';
import { createRef } from 'react';
import { View } from 'react-native';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { ConfigLoader } from '../ConfigLoader';
import type { ButtonHandle, ButtonProps } from './ButtonProps';
import { LeftImageButton, PureTextButton } from './buttons';
import { buttonTypes } from './buttonTypes';
import { createButton } from './createButton';

const picture = { uri: 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=' };

/** What happens, in its order. */
function listen() {
  const told: unknown[] = [];
  ConfigLoader.setFirmwareEventLogger(name => told.push(['firmware', name]));
  ConfigLoader.setCommonEventLogger((id, params) => told.push(['common', id, params]));
  onTestFinished(() => {
    ConfigLoader.setFirmwareEventLogger();
    ConfigLoader.setCommonEventLogger();
  });
  return { told, onPress: () => void told.push('pressed') };
}

const press = () => page.getByRole('button', { name: 'Save' }).click();

const PlainButton = createButton(buttonTypes.pureText, false);

test.each([
  ['', PureTextButton, ['pressed', ['firmware', 'saved'], ['common', 'save', {}]]],
  ['without statistics ', PlainButton, ['pressed']],
])('a button %stells its owner first', async (_, Button, expected) => {
  const { told, onPress } = listen();
  draw(<Button title="Save" funcId="save" eventName="saved" onPress={onPress} />);
  await press();
  expect(told).toEqual(expected);
});

test('a button that was disabled by hand stays so until its owner says otherwise', async () => {
  const { told, onPress } = listen();
  const ref = createRef<ButtonHandle>();
  const button = (props: ButtonProps) => (
    <PureTextButton ref={ref} title="Save" onPress={onPress} {...props} />
  );
  const { redraw } = draw(button({ enabled: true }));
  ref.current?.setEnabled(false);
  const isDisabled = () => page.getByRole('button', { name: 'Save' }).element().getAttribute('aria-disabled');
  await expect.poll(isDisabled).toBe('true');
  redraw(button({ enabled: true, textColor: 'red' }));
  (page.getByRole('button', { name: 'Save' }).element() as HTMLElement).click();
  expect(told).toEqual([]);
  redraw(button({ enabled: false }));
  redraw(button({ enabled: true }));
  await press();
  expect(told).toEqual(['pressed']);
});

test('an image takes its tint, also below other content', () => {
  const tinted = { image: picture, imageStyle: { tintColor: 'red' } };
  const { page: stage } = draw(
    <>
      <LeftImageButton {...tinted} />
      <LeftImageButton {...tinted} imageChild={<br />} />
    </>,
  );
  expect(stage.querySelectorAll('[flood-color=red]')).toHaveLength(2);
});

test('the style of an image also places the content on it', () => {
  draw(
    <LeftImageButton
      image={picture}
      imageWidth={50}
      imageHeight={50}
      imageStyle={{ justifyContent: 'flex-end' }}
      imageChild={<View testID="child" style={{ height: 10 }} />}
    />,
  );
  const child = page.getByTestId('child').element() as HTMLElement;
  expect(child.offsetTop).toBe(40);
});

test('an image pulses until it is stopped, and then stands at full size', async () => {
  const ref = createRef<ButtonHandle>();
  draw(<LeftImageButton ref={ref} title="Save" image={picture} imageWidth={50} imageHeight={100} />);
  const image = page
    .getByRole('button')
    .element()
    .querySelector('[style*="width: 50px"][style*="height: 100px"] > *');
  const size = () => [image?.clientWidth, image?.clientHeight];
  expect(size()).toEqual([50, 100]);
  ref.current?.startAnimation();
  await expect.poll(() => image?.clientHeight).toBeLessThan(90);
  ref.current?.endAnimation();
  await expect.poll(size).toEqual([50, 100]);
});
