/** Turns the phone on the page around the plug-in. Without one there is nothing to turn. */
const turn = (isLandscape: boolean) => () => window.frameElement?.classList.toggle('landscape', isLandscape);

export default { lockToLandscape: turn(true), lockToPortrait: turn(false) };
