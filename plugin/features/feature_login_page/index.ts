import { AppRegistry } from 'react-native';
import { LoginApp } from './src/app/LoginApp';

AppRegistry.registerComponent('LoginPage', () => LoginApp);
