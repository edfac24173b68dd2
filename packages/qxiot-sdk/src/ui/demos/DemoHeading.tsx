/*
 * Draws a page's title as text that screen readers announce as a heading.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { StyleLib } from '../style/StyleLib';

export const DemoHeading = ({ title }: { title: string }) => (
  <Text role="heading" style={{ margin: 12, fontSize: 16, color: StyleLib.color.text.level1 }}>
    {title}
  </Text>
);
