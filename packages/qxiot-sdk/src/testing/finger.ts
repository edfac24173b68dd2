/** Puts a finger on an element, moves it step by step, and lifts it. Movements at the same moment would count as one. */
export async function drag(element: Element, ...steps: { dx?: number; dy?: number }[]): Promise<void> {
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
  for (const { dx = 0, dy = 0 } of steps) {
    at.x += dx;
    at.y += dy;
    await new Promise(requestAnimationFrame);
    tell('mousemove');
  }
  tell('mouseup');
}
