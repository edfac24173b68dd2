import { afterEach } from 'vitest';

/** Writes the texts that a phone shows to the log of a test that has failed on it. */
afterEach(({ task }) => {
  if (task.result?.state !== 'fail') return;
  for (const { contentDocument } of document.querySelectorAll('iframe')) {
    // biome-ignore lint/performance/useDomNodeTextContent: only what shows, each text on a line of its own
    console.log(`The phone shows:\n${contentDocument?.body.innerText}`);
  }
});
