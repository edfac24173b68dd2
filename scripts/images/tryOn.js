// Uses the image of each plug-in, as `npm run build` left it, on a phone of the system that the command line names.
import { setTimeout as sleep } from 'node:timers/promises';
import { plugins } from '../../plugin/plugins.js';
import { flows } from './phone/flows.js';
import { personAt } from './phone/personAt.js';
import { startPhoneApp } from './phone/startPhoneApp.js';
import { startPlugin } from './phone/startPlugin.js';

const system = /** @type {import('../../devhost/parameters').System} */ (process.argv[2]);
const phoneApp = await startPhoneApp(system);

for (const component of Object.keys(plugins)) {
  let step = 'starts it';
  const faults = new Set();
  const report = (/** @type {string} */ fault) => faults.add(`When somebody ${step}: ${fault}`);
  try {
    const plugin = await startPlugin(phoneApp, component, report);
    const person = personAt(plugin, next => {
      step = next;
    });
    await person.seesAnything();
    await flows[component]?.(person, phoneApp);
    // What the last step set off may still fail.
    await sleep(500);
    plugin.end();
  } catch (error) {
    report(String(error));
  }
  console.log(`${component} on ${system}: ${faults.size === 0 ? 'works' : 'FAILS'}`);
  for (const fault of faults) console.log(fault);
  if (faults.size > 0) process.exitCode = 1;
}
process.exit();
