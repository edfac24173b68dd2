import { Text } from '@norvane/sdk/src/common/Text';
import { Button, type StyleProp, View, type ViewStyle } from 'react-native';

/** What the demos of sheets show. */
export const MessageView = ({ message, style }: { message: string; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Text>{message}</Text>
    <Button title="Close" onPress={() => console.log('Button Pressed')} />
  </View>
);
