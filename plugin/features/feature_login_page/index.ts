import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { LoginApp } from './src/root/LoginApp';

registerPlugin('LoginPage', LoginApp);
