import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { plugins } from '../../plugin/plugins.js';

const bundler = fileURLToPath(new URL('./bundle.js', import.meta.url));

rmSync('build', { recursive: true, force: true });
await Promise.all(
  ['android', 'ios', 'harmony'].map(async system => {
    // Each system needs its own process, because the bundler's settings for HarmonyOS would also apply to later
    // bundles.
    const bundling = spawn(process.execPath, [bundler, system], { stdio: ['ignore', 'ignore', 'inherit'] });
    const [code] = await once(bundling, 'exit');
    if (code !== 0) process.exitCode = 1;
    else console.log(`Built and started for ${system}: ${Object.keys(plugins).join(', ')}`);
  }),
);
