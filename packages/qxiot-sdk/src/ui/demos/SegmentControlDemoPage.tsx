/*
 * Shows two segment controls over the same three options, one free and one that refuses the second
 * option. Each `Sample` holds its own chosen value, so a choice in one doesn't move the other. A
 * press is first put to `willChange`, if there is one, and the value changes when `onChange`
 * reports the option.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { withNavBar } from '../screen/withNavBar';
import { SegmentControl, type SegmentControlProps } from '../segment/SegmentControl';
import { StyleLib } from '../style/StyleLib';

/**
 * The number ties the fields together: 2 gives the value "value2", which the second sample's
 * `willChange` compares with.
 */
const options = [1, 2, 3].map(number => ({
  text: `选项${number}`,
  value: `value${number}`,
  desc: `这是选项${number}的描述`,
}));

export const SegmentControlDemoPage = withNavBar(
  () => (
    <View>
      <Sample caption="普通使用，必须指定宽度" itemSelectedColor="green" />
      <Sample
        caption="willChanage示范，第2个元素不让点"
        itemSelectedColor="orange"
        willChange={async value => value !== 'value2'}
      />
    </View>
  ),
  { title: 'SegmentControl Demo' },
);

type SampleProps = Pick<SegmentControlProps, 'itemSelectedColor' | 'willChange'> & { caption: string };

function Sample({ caption, ...props }: SampleProps) {
  // Must be the value of one of the options, here the first.
  const [value, setValue] = useState<string | number>('value1');
  // The 40 is the margin of 20 on both sides: a window of 390 leaves 350 for the control.
  const width = useWindowDimensions().width - 40;
  return (
    <View style={{ margin: 20, gap: 12 }}>
      <Text style={{ color: StyleLib.color.text.level1 }}>{caption}</Text>
      <SegmentControl
        {...props}
        type="text"
        width={width}
        options={options}
        value={value}
        indicatorBackgroundColor="white"
        itemNormalColor="rgba(0, 0, 0, 0.6)"
        style={{ backgroundColor: '#eeeeee' }}
        onChange={option => setValue(option.value ?? 'value1')}
      />
    </View>
  );
}
