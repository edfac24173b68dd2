import { Text } from '@norvane/sdk/src/common/Text';

export const DemoHeading = ({ title }: { title: string }) => (
  <Text role="heading" style={{ margin: 12, fontSize: 16 }}>
    {title}
  </Text>
);
