import { AppRegistry } from 'react-native';
import { ProfileApp } from './src/root/ProfileApp';

AppRegistry.registerComponent('ProfilePage', () => ProfileApp);
