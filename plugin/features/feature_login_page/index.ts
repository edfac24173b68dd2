import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { initMainPageInfo } from './src/root/initMainPageInfo';
import { LoginApp } from './src/root/LoginApp';

registerPlugin('LoginPage', LoginApp, initMainPageInfo);
