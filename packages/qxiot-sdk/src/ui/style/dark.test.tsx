import { draw } from '@norvane/devhost/testing/draw';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { afterEach, expect, test } from 'vitest';
import { GlobalTextInput } from '../../text/GlobalTextInput';
import { TopImageButton } from '../buttons/buttons';
import { HighlightedTextDemo } from '../demos/HighlightedTextDemo';
import { TypingTextDemoPage } from '../demos/TypingTextDemoPage';
import { TagCloud } from '../list/TagCloud';
import { SegmentControl } from '../segment/SegmentControl';
import { RadioBox } from '../selection/RadioBox';
import { GradientText } from '../text/GradientText';
import { HighlightedText } from '../text/HighlightedText';
import { TypingText } from '../text/TypingText';
import { type LibraryTheme, StyleLib } from './StyleLib';

afterEach(() => StyleLib.setTheme('light'));

const brightness = (color: string) => {
  const [red = 0, green = 0, blue = 0] = color.match(/[\d.]+/g)?.map(Number) ?? [];
  return 0.299 * red + 0.587 * green + 0.114 * blue;
};

/** The colour of the nearest ground behind a text. */
function groundOf(element: Element): string {
  const { backgroundColor } = getComputedStyle(element);
  const isSeen = /^rgb\(/.test(backgroundColor) || !element.parentElement;
  return isSeen ? backgroundColor : groundOf(element.parentElement);
}

const texts: Record<string, ReactNode> = {
  SegmentControl: (
    <SegmentControl value="a" options={['a', 'b', 'c'].map(value => ({ value, text: value }))} />
  ),
  HighlightedText: <HighlightedText text="The lamp" highlight="" />,
  TypingText: <TypingText text="See https://example.com" typingSpeed={0} />,
  GradientText: <GradientText text="Lamp" />,
  TopImageButton: <TopImageButton title="Lamp" />,
  GlobalTextInput: <GlobalTextInput defaultValue="Lamp" />,
  RadioBox: <RadioBox value="a" label="Lamp" />,
  TagCloud: <TagCloud title="Lamps" items={['Lamp']} />,
  HighlightedTextDemo: <HighlightedTextDemo />,
  TypingTextDemoPage: <TypingTextDemoPage />,
};

const themes: LibraryTheme[] = ['light', 'dark'];

test.each(Object.keys(texts).flatMap(name => themes.map(theme => [name, theme] as const)))(
  '%s can be read on a %s page',
  (name, theme) => {
    StyleLib.setTheme(theme);
    const { page } = draw(
      <View style={{ backgroundColor: StyleLib.color.system.background.component }}>{texts[name]}</View>,
    );
    const drawn = [...page.querySelectorAll('[dir]')];
    expect(drawn).not.toHaveLength(0);
    for (const text of drawn) {
      const difference = brightness(getComputedStyle(text).color) - brightness(groundOf(text));
      expect(Math.abs(difference), text.textContent ?? '').toBeGreaterThan(90);
    }
  },
);
