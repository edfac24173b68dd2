const frame = window.frameElement && getComputedStyle(window.frameElement);
const heightOf = (bar: string) => Number.parseInt(frame?.getPropertyValue(bar) ?? '', 10) || 0;

/**
 * What the phone's bars cover of the plug-in. The phone page draws them over it, and `phone.css` says how high they are.
 * Elsewhere, nothing covers a plug-in.
 */
export const insets = {
  top: heightOf('--status-bar'),
  bottom: heightOf('--navigation-bar'),
  left: 0,
  right: 0,
};
