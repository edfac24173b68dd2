import { AppRegistry } from 'react-native';
import { LoginApp } from './src/root/LoginApp';

AppRegistry.registerComponent('LoginPage', () => LoginApp);
