import { spawn } from 'node:child_process';
import { once } from 'node:events';

/**
 * Runs a script for Android, iOS and HarmonyOS at the same time, and hands on the names from the command line. Each
 * system needs its own process, because the bundler's settings for HarmonyOS would also apply to later bundles, and the
 * development phone has only one system.
 *
 * @param {string} script
 * @param {'inherit' | 'ignore'} [output] "ignore" hides what the script prints
 */
export async function forEachSystem(script, output = 'inherit') {
  await Promise.all(
    ['android', 'ios', 'harmony'].map(async system => {
      const running = spawn(process.execPath, [script, system, ...process.argv.slice(2)], {
        stdio: ['ignore', output, 'inherit'],
      });
      const [code] = await once(running, 'exit');
      if (code !== 0) process.exitCode = 1;
    }),
  );
}
