/** The width of the slider and the dialog's margin on each side, for a window's width. */
export function sliderWidth(window: number) {
  const room = Math.min(window, 440);
  const step = Math.min(Math.max((room - 320) / 10, 0), 8);
  const width = room - 10 * step;
  return { width, margin: (window - width - 4 * step) / 2 };
}
