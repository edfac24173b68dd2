import { readFileSync, unlinkSync, writeFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';

/** Holds the number of the process whose turn it is. */
const turn = '.preparing';

/** Waits until no other command prepares this checkout. The turn lasts until this process ends. */
export async function takeTurn() {
  let nameless = 0;
  for (let tries = 0; !begin(); tries++) {
    const other = turnOf();
    nameless = other === 0 ? nameless + 1 : 0;
    // A process that was interrupted leaves its file behind. In containers, the next one often has the same number.
    const isLeft = other === 0 ? nameless > 5 : other === process.pid || !isRunning(other);
    if (isLeft) end();
    else if (tries === 10) console.log(`Waiting for process ${other}, which has written ${turn}`);
    await sleep(200);
  }
  process.on('exit', end);
}

/** @param {unknown} error */
const codeOf = error => /** @type {NodeJS.ErrnoException} */ (error).code;

function begin() {
  try {
    writeFileSync(turn, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if (codeOf(error) !== 'EEXIST') throw error;
    return false;
  }
}

/** On Windows, the `rmSync` of some versions of Node removes nothing where the path has letters such as "ö". */
function end() {
  try {
    unlinkSync(turn);
  } catch (error) {
    // Another process that waits has removed it.
    if (codeOf(error) !== 'ENOENT') throw error;
  }
}

/** 0 if the other process has just ended, or not yet written its number. It never will if it was killed before. */
function turnOf() {
  try {
    return Number(readFileSync(turn, 'utf8'));
  } catch {
    return 0;
  }
}

/** @param {number} id */
function isRunning(id) {
  try {
    return process.kill(id, 0);
  } catch (error) {
    // Processes of other users can't be signalled.
    return codeOf(error) === 'EPERM';
  }
}
