import { View } from 'react-native';
import { withNavBar } from '../screen/withNavBar';
import { HighlightedText } from '../text/HighlightedText';
import { demoBackground, demoBody } from './demoBody';

const sample = {
  text: 'A robot cleans, a robot-mop wipes, and the robot rests.',
  highlight: 'robot',
  highlightStyle: { color: 'green', fontSize: 23 },
};

const gradient = {
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
  gradientColorStart: '#938AE4',
  gradientColorEnd: '#6EDED7',
};

export const HighlightedTextDemo = withNavBar(
  () => (
    <View style={demoBody()}>
      <HighlightedText {...sample} />
      <HighlightedText {...sample} highlightGradientConfig={gradient} />
    </View>
  ),
  { title: 'TypingTextDemo', backgroundColor: demoBackground },
);
