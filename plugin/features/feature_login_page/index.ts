import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { AppRegistry } from 'react-native';
import { initMainPageInfo } from './src/root/initMainPageInfo';
import { LoginApp } from './src/root/LoginApp';

AppRegistry.registerComponent('LoginPage', () => {
  // The host looks things up while React renders.
  initMainPageInfo(useLanguageStore.getState().language);
  return LoginApp;
});
