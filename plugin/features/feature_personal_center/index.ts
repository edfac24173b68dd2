import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { ProfileApp } from './src/root/ProfileApp';

registerPlugin('ProfilePage', ProfileApp);
