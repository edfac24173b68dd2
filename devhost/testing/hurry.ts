/** Shortens what a plug-in waits for from now on to a second at most, for tests of what comes after the wait. */
export function hurry(window: Window): void {
  const repeat = window.setInterval.bind(window);
  const hurried = (work: () => void, ms = 0) => repeat(work, Math.min(ms, 1000));
  window.setInterval = hurried as typeof window.setInterval;
}
