import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { MessageApp } from './src/root/MessageApp';

registerPlugin('MessageApp', MessageApp);
