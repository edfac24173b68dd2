/*
 * Types out a text, which two buttons exchange for one with links or for the plain one.
 */
import { useState } from 'react';
import { withNavBar } from '../screen/withNavBar';
import { TypingText } from '../text/TypingText';
import { DemoBody, demoBackground, demoTextColor } from './DemoBody';
import { DemoButton } from './DemoButton';

const plain = '你好，今天想先打扫哪个房间？';
const withLinks = '说明书在 https://example.com/manual ，常见问题在 https://example.com/faq 可以找到。';

export const TypingTextDemoPage = withNavBar(TypingTextDemo, {
  title: 'TypingTextDemo',
  backgroundColor: demoBackground,
});

function TypingTextDemo() {
  // Pressing the button of the text already shown sets an equal string, so React sees no change
  // and `TypingText` gets no new text.
  const [text, setText] = useState(plain);
  return (
    <DemoBody>
      <TypingText text={text} typingSpeed={50} textStyle={{ fontSize: 16, color: demoTextColor }} />
      <DemoButton title="含有超链接" onPress={() => setText(withLinks)} />
      <DemoButton title="普通文本 " onPress={() => setText(plain)} />
    </DemoBody>
  );
}
