type Step = { dx?: number; dy?: number } | (() => unknown);

/**
 * Puts a finger on an element, moves it step by step and lifts it. A step can also be a function, for something else
 * that happens meanwhile.
 */
export async function drag(element: Element, ...steps: Step[]): Promise<void> {
  const { left, top } = element.getBoundingClientRect();
  const at = { x: left + 1, y: top + 1 };
  const tell = (type: string) =>
    element.dispatchEvent(
      new MouseEvent(type, {
        bubbles: true,
        cancelable: true,
        buttons: type === 'mouseup' ? 0 : 1,
        clientX: at.x,
        clientY: at.y,
      }),
    );
  tell('mousedown');
  for (const step of steps) {
    if (typeof step === 'function') {
      await step();
      continue;
    }
    const { dx = 0, dy = 0 } = step;
    at.x += dx;
    at.y += dy;
    // Movements in the same frame would count as one.
    await new Promise(requestAnimationFrame);
    tell('mousemove');
  }
  tell('mouseup');
}

/**
 * Keeps a finger on an element until that is a long press. The time passes in the page, since between two messages of
 * the browser's driver, a busy machine can make it too short.
 */
export const holdDown = (element: Element) =>
  drag(element, () => new Promise(resolve => setTimeout(resolve, 600)));
