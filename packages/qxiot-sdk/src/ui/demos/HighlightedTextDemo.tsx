/*
 * Draws the same sentence twice, first with a plain highlight colour and then with a gradient
 * added, so that the two can be compared.
 */
import { withNavBar } from '../screen/withNavBar';
import { HighlightedText } from '../text/HighlightedText';
import { DemoBody, demoBackground, demoTextColor } from './DemoBody';

/**
 * The highlight occurs three times here, once as a part of "robot-mop".
 */
const sample = {
  text: 'A robot, a robot-mop and a robot.',
  highlight: 'robot',
  style: { color: demoTextColor },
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
    <DemoBody>
      <HighlightedText {...sample} />
      <HighlightedText {...sample} highlightGradientConfig={gradient} />
    </DemoBody>
  ),
  { title: 'TypingTextDemo', backgroundColor: demoBackground },
);
