import { isAndroid } from '@norvane/sdk/src/platform/platform';
import { ModalBaseViewAndroid } from './ModalBaseViewAndroid';
import { ModalBaseViewWithAnimation } from './ModalBaseViewWithAnimation';

/** The base of all dialogs, sheets and pickers. Android has a version of its own. */
export const ModalBaseView = isAndroid() ? ModalBaseViewAndroid : ModalBaseViewWithAnimation;
