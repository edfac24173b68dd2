// Runs the programs that `npm run build` has made for the system given on the command line, and uses them like a
// person.
import { setTimeout as sleep } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { flows } from './phone/flows.js';
import { openPages, pagesOf } from './phone/openPages.js';
import { personAt } from './phone/personAt.js';
import { startPhoneApp } from './phone/startPhoneApp.js';
import { startPlugin } from './phone/startPlugin.js';
import { programsOf } from './programs.js';

/** @import { Person } from './phone/personAt.js' */
/** @import { Program } from './programs.js' */

/** @typedef {Awaited<ReturnType<typeof startPlugin>>} Plugin */

const system = /** @type {import('../../devhost/parameters').System} */ (process.argv[2]);
const phoneApp = await startPhoneApp(system);

// An endless loop in a plug-in would keep this process from ever ending.
const loopGuard = new Worker(new URL('./phone/loopGuard.js', import.meta.url));

/**
 * Starts a plug-in and uses it. Returns what goes wrong.
 *
 * @param {[name: string, program: Program]} program
 * @param {(person: Person, plugin: Plugin) => Promise<unknown>} use
 */
async function findFaults([name, { component }], use) {
  let step = 'starts it';
  /** @type {Set<string>} */
  const faults = new Set();
  /** @type {(value?: unknown) => void} */
  let giveUp = () => {};
  const failed = new Promise(resolve => {
    giveUp = resolve;
  });
  const report = (/** @type {string} */ fault) => {
    faults.add(`When somebody ${step}: ${fault}`);
    // Later errors are only consequences of this one.
    setTimeout(giveUp, 1000);
  };

  const showLife = () => loopGuard.postMessage(`${name} on ${system}: FAILS\nWhen somebody ${step}`);
  const life = setInterval(showLife, 100);
  const plugin = await startPlugin(phoneApp, name, component, report);
  const person = personAt(plugin, next => {
    step = next;
    showLife();
  });
  const useAll = async () => {
    await person.seesAnything();
    await use(person, plugin);
    // The last step may still cause an error.
    await sleep(500);
  };
  await Promise.race([useAll().catch(error => report(error.stack)), failed]);
  clearInterval(life);
  plugin.end();
  return faults;
}

for (const program of programsOf(process.argv.slice(3))) {
  const [name] = program;
  const flow = flows[name];
  /** @type {string[]} */
  let pages = [];
  const faults = await findFaults(program, async (person, plugin) => {
    if (flow) await openPages(plugin, person);
    else pages = pagesOf(plugin);
    await flow?.(person, phoneApp);
  });
  // A page that fails can take the others with it, so each gets a start of its own.
  for (const page of pages) {
    const asked = new Set();
    const given = new Proxy(
      {},
      {
        get: (_, parameter) => void asked.add(parameter),
        ownKeys() {
          asked.add('all');
          return [];
        },
      },
    );
    const own = await findFaults(program, (person, plugin) =>
      // Pages of devices may never rest: some show what the device does.
      Promise.race([openPages(plugin, person, [page], given), sleep(20_000)]),
    );
    const [first = ''] = own;
    const [reason, stack] = first.split('\n    at ');
    // What phones lack fails otherwise, whatever the page has asked for.
    if (asked.size > 0 && stack && /undefined|iterable/.test(reason ?? '')) {
      console.log(`${name} on ${system}: can't open ${page} without parameters. ${reason}`);
    } else {
      for (const fault of own) faults.add(fault);
    }
  }
  console.log(`${name} on ${system}: ${faults.size === 0 ? 'works' : 'FAILS'}`);
  for (const fault of faults) console.log(fault);
  if (faults.size > 0) process.exitCode = 1;
}
process.exit();
