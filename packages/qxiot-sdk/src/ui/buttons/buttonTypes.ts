import type { ButtonType } from './LibraryButton';

/** The differences between the library's buttons. */
export const buttonTypes = {
  leftImage: { name: 'LeftImageButton', hasImage: true, hasText: true, imagePosition: 'left' },
  rightImage: { name: 'RightImageButton', hasImage: true, hasText: true, imagePosition: 'right' },
  topImage: { name: 'TopImageButton', hasImage: true, hasText: true, imagePosition: 'top' },
  pureImage: { name: 'PureImageButton', hasImage: true, hasText: false, imagePosition: 'none' },
  pureText: { name: 'PureTextButton', hasImage: false, hasText: true, imagePosition: 'none' },
} satisfies Record<string, ButtonType>;
