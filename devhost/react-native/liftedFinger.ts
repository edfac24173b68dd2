/** Where the last finger was put down. */
let start = { x: 0, y: 0 };

document.addEventListener(
  'touchstart',
  ({ touches: [finger] }) => {
    if (finger) start = { x: finger.clientX, y: finger.clientY };
  },
  { capture: true, passive: true },
);

/**
 * On a phone, a touch belongs to the view that it began on. A browser clicks on what lies there when the finger lifts:
 * a menu that a long press has opened would close at once.
 */
document.addEventListener(
  'touchend',
  event => {
    const touched = event.target as Node;
    const now = document.elementFromPoint(start.x, start.y);
    const isCovered = now && !touched.contains(now) && !now.contains(touched);
    if (isCovered && event.cancelable) event.preventDefault();
  },
  { capture: true, passive: false },
);
