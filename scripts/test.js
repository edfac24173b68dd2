// Runs all checks. With arguments, it only runs tests, and takes words in the paths of their files and Vitest's options.
import { exec } from 'node:child_process';
import { parseCLI, startVitest } from 'vitest/node';
import { afterSilence } from './afterSilence.js';
import { notCompiled } from './images/notCompiled.js';

/** @import { Reporter } from 'vitest/node' */

/**
 * Runs a command of package.json beside the tests.
 *
 * @param {string} command
 * @returns {Promise<{ command: string, passed: boolean, output: string }>}
 */
const check = command =>
  new Promise(resolve => {
    exec(`npm run --silent ${command} 2>&1`, { maxBuffer: 1e8 }, (error, output) =>
      resolve({ command, passed: !error || error.code === notCompiled, output }),
    );
  });

/** Images are tried once they are built. */
async function checkImages() {
  const build = await check('build');
  return build.passed ? [build, await check('try-images')] : [build];
}

/**
 * Ends the run once no test ends any more. A page in an endless loop can't even notice that its time is over.
 *
 * @returns {Reporter}
 */
function endlessLoops() {
  /** @type {Set<string>} */
  const running = new Set();
  const giveUp = () => {
    console.error(`FAILED: these tests never end\n${[...running].join('\n')}`);
    process.exit(1);
  };
  /** @type {ReturnType<typeof afterSilence> | undefined} */
  let silence;
  const hear = () => silence?.hear();
  return {
    onTestModuleQueued(module) {
      running.add(module.relativeModuleId);
      // Longer than any single test may take. Before the first one, a slow machine may need even longer.
      silence ??= afterSilence(360, giveUp);
      hear();
    },
    onTestCaseResult: hear,
    onTestModuleEnd(module) {
      running.delete(module.relativeModuleId);
      hear();
    },
    onTestRunEnd: () => silence?.stop(),
  };
}

const { filter, options } = parseCLI(['vitest', 'run', ...process.argv.slice(2)]);
/** @type {Promise<Awaited<ReturnType<typeof check | typeof checkImages>>>[]} */
let checks = [];
/**
 * The other checks begin with the first tests. Earlier, they would slow down what all tests wait for: the browser and the
 * dependencies.
 *
 * @type {Reporter}
 */
const otherChecks = {
  onTestModuleQueued() {
    if (process.argv.length > 2 || checks.length > 0) return;
    checks = [check('types'), check('lint'), checkImages()];
  },
};

const reporters = ['default', endlessLoops(), otherChecks];
const vitest = await startVitest('test', filter, { ...options, reporters });
await vitest.close();
const modules = vitest.state.getTestModules();
const tests = modules.flatMap(module => [...module.children.allTests()]).map(test => test.result().state);
// Errors outside of tests, such as files that can't be loaded.
const errors = [...modules.flatMap(module => module.errors()), ...vitest.state.getUnhandledErrors()];
const outcomes = [...tests, ...errors.map(() => 'failed')];

for (const { command, passed, output } of (await Promise.all(checks)).flat()) {
  console.log(`${command}: ${passed ? 'passed' : 'FAILED'}\n${output}`);
  outcomes.push(passed ? 'passed' : 'failed');
}

/** @param {string} outcome */
const count = outcome => outcomes.filter(one => one === outcome).length;
if (count('failed') > 0) process.exitCode = 1;
console.log(`${count('passed')} passed, ${count('failed')} failed`);
