import { isIOS } from '@norvane/sdk/src/platform/platform';
import type { OverlayPlace } from '@qxplugin/qxiot-sdk/src/ui/overlay/OverlayLayer';

/** An iPhone shows no second window while another one is open or still closing. */
export const overlayPlace: OverlayPlace = isIOS() ? 'top' : 'window';
