/** The point where the last touch began. */
let start = { x: 0, y: 0 };

document.addEventListener(
  'touchstart',
  event => {
    // Wheels that are turned by mouse send plain events under this name.
    if (!('touches' in event)) return;
    const [finger] = event.touches;
    if (finger) start = { x: finger.clientX, y: finger.clientY };
  },
  { capture: true, passive: true },
);

/**
 * On a phone, a touch belongs to the view where it began. A browser clicks on whatever is there when the finger is
 * lifted. Without this, a menu that was opened by a long press would close at once.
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
