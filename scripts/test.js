import { exec } from 'node:child_process';
import { setPriority } from 'node:os';
import { startVitest } from 'vitest/node';

/**
 * Runs a command of package.json beside the tests. It gives way to them, since some of them measure time.
 *
 * @param {string} command
 * @returns {Promise<{ command: string, passed: boolean, output: string }>}
 */
const check = command =>
  new Promise(resolve => {
    const running = exec(`npm run --silent ${command} 2>&1`, { maxBuffer: 1e8 }, (error, output) =>
      resolve({ command, passed: !error, output }),
    );
    if (running.pid) setPriority(running.pid, 19);
  });

const checks = ['types', 'lint', 'build'].map(check);

const vitest = await startVitest('test', [], { run: true });
const tests = vitest.state.getTestModules().flatMap(module => [...module.children.allTests()]);
await vitest.close();

for (const { command, passed, output } of await Promise.all(checks)) {
  console.log(`${command}: ${passed ? 'passed' : 'FAILED'}\n${output}`);
  if (!passed) process.exitCode = 1;
}

/** @param {string} state */
const count = state => tests.filter(test => test.result().state === state).length;
console.log(`${count('passed')} passed, ${count('failed')} failed`);
