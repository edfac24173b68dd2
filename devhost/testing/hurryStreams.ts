/** Shortens what the streams of a plug-in wait for to a second at most. rxjs waits with intervals. */
export function hurryStreams(window: Window): void {
  const repeat = window.setInterval.bind(window);
  const hurried = (work: () => void, ms = 0) => repeat(work, Math.min(ms, 1000));
  window.setInterval = hurried as typeof window.setInterval;
}
