import { AppRegistry, Platform, Text } from 'react-native';

function RoadTest() {
  return <Text>{`A plug-in on ${Platform.OS}`}</Text>;
}

AppRegistry.registerComponent('RoadTest', () => RoadTest);
