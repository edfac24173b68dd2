/** As high as on most phones, held upright or turned. */
export const keyboardHeight = ({ innerWidth, innerHeight }: Window) =>
  innerWidth > innerHeight ? innerHeight / 2 : 300;
