import { draw } from '@norvane/devhost/testing/draw';
import { letPass } from '@norvane/devhost/testing/letPass';
import { adjustDefaultFont } from '@norvane/sdk/src/common/adjustDefaultFont';
import { Text } from '@norvane/sdk/src/common/Text';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { HighlightedText } from './HighlightedText';
import { SVGGradientText } from './SVGGradientText';
import { splitText } from './splitText';
import { TypingText } from './TypingText';

afterEach(() => void vi.useRealTimers());

test.each([
  ['a.b', 'A.B and a.b, not aXb', ['A.B', 'a.b']],
  ['', 'nothing', []],
])('“%s” is highlighted where it stands, in either case', (highlight, text, expected) => {
  const { page: stage } = draw(
    <HighlightedText text={text} highlight={highlight} highlightStyle={{ color: 'rgb(0, 128, 0)' }} />,
  );
  expect(stage.textContent).toBe(text);
  const found = [...stage.querySelectorAll('*')].filter(
    element => getComputedStyle(element).color === 'rgb(0, 128, 0)',
  );
  expect(found.map(element => element.textContent)).toEqual(expected);
});

test('in Arabic, only the start of a text gets a mark for its direction', () => {
  adjustDefaultFont(true);
  onTestFinished(() => adjustDefaultFont());
  const draws = (node: ReactNode) => draw(node).page.textContent;
  expect(draws(<Text>Kim يشارك</Text>)).toBe('\u200fKim يشارك');
  const text = 'مع Kim Lee يشارك';
  expect(draws(<HighlightedText text={text} highlight="Kim" />)).toBe(text);
});

test('what is found in a bold text is bold as well', () => {
  draw(<HighlightedText text="Cook rice" highlight="rice" style={{ fontWeight: 'bold' }} />);
  const { color, fontWeight } = getComputedStyle(page.getByText('rice', { exact: true }).element());
  expect([color, fontWeight]).toEqual(['rgb(255, 0, 0)', '700']);
});

test('a text with a gradient is spoken as a whole', async () => {
  const text = 'Cook rice, fried rice';
  draw(<HighlightedText text={text} highlight="rice" highlightGradientConfig={{}} />);
  await expect.element(page.getByLabelText(text)).toHaveTextContent(text);
});

test('a global pattern finds the same each time', () => {
  const pattern = /(x)/g;
  pattern.test('x');
  expect(splitText('xax', pattern).map(({ text, isMatch }) => (isMatch ? `<${text}>` : text))).toEqual([
    '<x>',
    'a',
    '<x>',
  ]);
});

test('a link can be opened while the text is typed, and the end is told once', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const onUrlPress = vi.fn();
  const onPlayFinish = vi.fn();
  const text = 'See https://example.com now';
  const { page: stage } = draw(
    <TypingText text={text} onUrlPress={onUrlPress} onPlayFinish={onPlayFinish} />,
  );
  letPass(100 * 'See https://exa'.length);
  expect(page.getByRole('link').element().textContent).toBe('https://exa');
  letPass(100 * text.length);
  expect(stage.textContent).toBe(text);
  await page.getByRole('link').click();
  expect(onUrlPress.mock.calls).toEqual([['https://example.com']]);
  expect(onPlayFinish).toHaveBeenCalledOnce();
});

test('a text with a gradient is as wide as its style makes it, and underlined on each line', async () => {
  const { page: stage } = draw(
    <View style={{ width: 200 }}>
      <SVGGradientText
        text="Robot vacuum"
        textStyle={{ fontSize: 24, letterSpacing: 8, textDecorationLine: 'underline' }}
      />
    </View>,
  );
  const widths = (name: string) =>
    [...stage.querySelectorAll(`svg > ${name}`)].map(drawn => drawn.getBoundingClientRect().width);
  await expect.poll(() => widths('text')).toHaveLength(2);
  for (const [line, width] of widths('text').entries()) {
    expect(Math.abs(width - Number(widths('rect')[line]))).toBeLessThan(10);
  }
});
