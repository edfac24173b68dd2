/** After letting go, a wheel goes on for this time at the mouse's speed, in milliseconds. */
const run = 200;

/** Lets the mouse drag a wheel as a finger does. A wheel is a list that snaps to its rows. */
export function turnByMouse(wheel: HTMLElement, rowHeight: number, signal: AbortSignal): void {
  let isHeld = false;
  let last = { y: 0, time: 0, speed: 0 };
  const on = (event: 'pointerdown' | 'pointermove' | 'pointerup', listener: (event: PointerEvent) => void) =>
    wheel.addEventListener(event, event => event.pointerType === 'mouse' && listener(event), { signal });

  on('pointerdown', event => {
    isHeld = true;
    wheel.setPointerCapture(event.pointerId);
    wheel.dispatchEvent(new Event('touchstart'));
    last = { y: event.clientY, time: event.timeStamp, speed: 0 };
  });
  on('pointermove', ({ clientY: y, timeStamp: time }) => {
    if (!isHeld) return;
    wheel.scrollTop += last.y - y;
    last = { y, time, speed: (last.y - y) / Math.max(time - last.time, 1) };
  });
  on('pointerup', ({ timeStamp }) => {
    isHeld = false;
    wheel.dispatchEvent(new Event('touchend'));
    const isFlung = timeStamp - last.time < 50 && Math.abs(last.speed) > 0.2;
    const top = Math.round((wheel.scrollTop + last.speed * run) / rowHeight) * rowHeight;
    if (isFlung) wheel.scroll({ top, behavior: 'smooth' });
  });
  // Dragging must not select text, nor scroll the page when the wheel is at its end.
  Object.assign(wheel.style, { userSelect: 'none', overscrollBehavior: 'contain' });
}
