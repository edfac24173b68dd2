import { registerPlugin } from '@norvane/ui/src/plugin/registerPlugin';
import { adjustDefaultFont } from '@qxplugin/qxiot-sdk/src/text/textPatches';
import { ProfileApp } from './src/root/ProfileApp';

// Phones whose users choose another font would cut texts off.
adjustDefaultFont();
registerPlugin('ProfilePage', ProfileApp);
