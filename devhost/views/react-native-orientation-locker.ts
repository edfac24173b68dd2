/** Rotates the phone on the phone page. Elsewhere, there is nothing to rotate. */
const turn = (isLandscape: boolean) => () => window.frameElement?.classList.toggle('landscape', isLandscape);

export default { lockToLandscape: turn(true), lockToPortrait: turn(false) };
