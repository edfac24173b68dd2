/** A finger that moves less presses what is below it, in pixels. */
const shortest = 20;

/** Lets the mouse turn pages that stand side by side, as a finger does. */
export function swipeByMouse(pages: HTMLElement, signal: AbortSignal): void {
  const begin = ({ pointerType, clientX: start }: PointerEvent) => {
    if (pointerType !== 'mouse') return;
    const end = ({ clientX }: PointerEvent) => {
      const way = start - clientX;
      if (Math.abs(way) < shortest) return;
      // The browser takes the swipe for a click as well.
      window.addEventListener('click', event => event.stopPropagation(), { capture: true, once: true });
      pages.scrollBy({ left: Math.sign(way) * pages.clientWidth, behavior: 'smooth' });
    };
    window.addEventListener('pointerup', end, { once: true, signal });
  };
  pages.addEventListener('pointerdown', begin, { signal });
}
