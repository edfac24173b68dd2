import { useState } from 'react';
import { View } from 'react-native';
import { withNavBar } from '../screen/withNavBar';
import { TypingText } from '../text/TypingText';
import { DemoButton } from './DemoButton';
import { demoBackground, demoBody } from './demoBody';

const plain = '你好，今天想先打扫哪个房间？';
const withLinks = '说明书在 https://example.com/manual ，常见问题在 https://example.com/faq 可以找到。';

export const TypingTextDemoPage = withNavBar(TypingTextDemo, {
  title: 'TypingTextDemo',
  backgroundColor: demoBackground,
});

function TypingTextDemo() {
  const [text, setText] = useState(plain);
  return (
    <View style={demoBody()}>
      <TypingText text={text} typingSpeed={50} textStyle={{ fontSize: 16 }} />
      <DemoButton title="含有超链接" onPress={() => setText(withLinks)} />
      <DemoButton title="普通文本 " onPress={() => setText(plain)} />
    </View>
  );
}
