import type { OverlayPlace } from '@norvane/qxiot-sdk/src/ui/overlay/OverlayLayer';
import { isIOS } from '@norvane/sdk/src/platform/platform';

/** An iPhone shows no second window while another one is open or still closing. */
export const overlayPlace: OverlayPlace = isIOS() ? 'top' : 'window';
