/** Lets the streams of a plug-in wait for a second at most. rxjs waits with `setInterval`. */
export function hurryStreams(window: Window): void {
  const repeat = window.setInterval.bind(window);
  const hurried = (work: () => void, ms = 0) => repeat(work, Math.min(ms, 1000));
  window.setInterval = hurried as typeof window.setInterval;
}
