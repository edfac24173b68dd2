// Runs the program that `npm run build` has made of each plug-in, for the system given on the command line, and uses it
// like a person.
import { setTimeout as sleep } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { flows } from './phone/flows.js';
import { openPages } from './phone/openPages.js';
import { personAt } from './phone/personAt.js';
import { startPhoneApp } from './phone/startPhoneApp.js';
import { startPlugin } from './phone/startPlugin.js';
import { programsOf } from './programs.js';

const system = /** @type {import('../../devhost/parameters').System} */ (process.argv[2]);
const phoneApp = await startPhoneApp(system);

// An endless loop in a plug-in would keep this process from ever ending.
const loopGuard = new Worker(new URL('./phone/loopGuard.js', import.meta.url));

for (const [name, { component }] of programsOf(process.argv.slice(3))) {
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
  const use = async () => {
    await person.seesAnything();
    const flow = flows[name];
    // One system is enough to find what phones lack: HarmonyOS has the least.
    if (flow && system === 'harmony') await openPages(plugin, person);
    await flow?.(person, phoneApp);
    // The last step may still cause an error.
    await sleep(500);
  };
  await Promise.race([use().catch(error => report(error.stack)), failed]);
  clearInterval(life);
  plugin.end();
  console.log(`${name} on ${system}: ${faults.size === 0 ? 'works' : 'FAILS'}`);
  for (const fault of faults) console.log(fault);
  if (faults.size > 0) process.exitCode = 1;
}
process.exit();
