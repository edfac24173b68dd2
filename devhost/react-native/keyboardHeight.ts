/** The height of the keyboard on most phones, in portrait and in landscape. */
export const keyboardHeight = ({ innerWidth, innerHeight }: Window) =>
  innerWidth > innerHeight ? innerHeight / 2 : 300;
