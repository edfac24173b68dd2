// This worker ends the process when a plug-in is in an endless loop, and prints where.
import { writeSync } from 'node:fs';
import { Session } from 'node:inspector';
import { parentPort } from 'node:worker_threads';
import { afterSilence } from '../../afterSilence.js';

/** What fails if no other message comes. */
let latest = '';
// This is so long because the machine may be busy with other tests.
const silence = afterSilence(30, stopProgram);
parentPort?.on('message', message => {
  latest = message;
  silence.hear();
});

function stopProgram() {
  const session = new Session();
  session.connectToMainThread();
  /** @type {Map<string, string>} */
  const files = new Map();
  session.on('Debugger.scriptParsed', ({ params: { scriptId, url } }) => files.set(scriptId, url));
  session.on('Debugger.paused', ({ params: { callFrames } }) => {
    const places = callFrames.map(
      ({ functionName, location: { scriptId, lineNumber } }) =>
        `\n    at ${functionName || '<anonymous>'} (${files.get(scriptId)}:${lineNumber + 1})`,
    );
    // `console` and `process.exit` would wait for the main thread.
    writeSync(1, `${latest}: this never ends:${places.join('')}\n`);
    process.kill(process.pid, 'SIGKILL');
  });
  session.post('Debugger.enable');
  session.post('Debugger.pause');
}
