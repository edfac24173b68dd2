/*
 * Shows one text with a gradient below a navigation bar. The gradient runs between opposite
 * corners, from (0, 0) to (1, 1). The bar and the body take the same colour, so no edge shows
 * between them.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { withNavBar } from '../screen/withNavBar';
import { SVGGradientText } from '../text/SVGGradientText';
import { DemoBody, demoBackground } from './DemoBody';

export const GradientTextDemoPage = withNavBar(
  () => (
    <DemoBody>
      <Text style={{ color: 'white', backgroundColor: 'black' }}>SVG方式实现渐变（第二种）</Text>
      <SVGGradientText
        text="渐变文字111"
        textStyle={{ fontSize: 16, lineHeight: 24 }}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        gradientColorStart="#938AE4"
        gradientColorEnd="#6EDED7"
      />
    </DemoBody>
  ),
  { title: '渐变文本demo', backgroundColor: demoBackground },
);
