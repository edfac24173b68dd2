import { buttonTypes } from './buttonTypes';
import { createButton } from './createButton';

export const LeftImageButton = createButton(buttonTypes.leftImage);
export const RightImageButton = createButton(buttonTypes.rightImage);
export const TopImageButton = createButton(buttonTypes.topImage);
export const PureImageButton = createButton(buttonTypes.pureImage);
export const PureTextButton = createButton(buttonTypes.pureText);
