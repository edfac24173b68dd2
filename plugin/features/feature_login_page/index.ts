import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { LoginApp } from './src/root/LoginApp';
import { prepareStart } from './src/root/useNewStart';

registerPlugin('LoginPage', LoginApp, prepareStart);
