type Step = { dx?: number; dy?: number } | (() => void);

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
      step();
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
