import { spawn } from 'node:child_process';
import { once } from 'node:events';

/**
 * Runs a script for the three systems at once. A process each: the bundler's settings for HarmonyOS hold for all that
 * it bundles afterwards, and the phone app that stands in is of one system.
 *
 * @param {string} script
 * @param {'inherit' | 'ignore'} [output] what becomes of that
 */
export async function forEachSystem(script, output = 'inherit') {
  await Promise.all(
    ['android', 'ios', 'harmony'].map(async system => {
      const running = spawn(process.execPath, [script, system], { stdio: ['ignore', output, 'inherit'] });
      const [code] = await once(running, 'exit');
      if (code !== 0) process.exitCode = 1;
    }),
  );
}
