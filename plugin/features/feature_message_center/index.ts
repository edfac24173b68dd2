import { AppRegistry } from 'react-native';
import { MessageApp } from './src/root/MessageApp';

AppRegistry.registerComponent('MessageApp', () => MessageApp);
