import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { ModalBaseViewAndroid } from './ModalBaseViewAndroid';
import { ModalBaseViewWithAnimation } from './ModalBaseViewWithAnimation';

/** The modal of this system: what every dialog, sheet and picker stands on. */
export const ModalBaseView = isAndroid() ? ModalBaseViewAndroid : ModalBaseViewWithAnimation;
