import { availableParallelism, totalmem } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import { defineConfig, mergeConfig } from 'vitest/config';
import { bundledPages } from './devhost/testing/bundledPages.ts';
import { findChromium } from './scripts/chromium.js';
import web from './vite.config.ts';

/**
 * Vite reloads all open pages when somebody saves a file, and shows them the error of one that can't be read. That would
 * end every other test, or take its clicks and keys. This has to be a plugin, because Vitest has its own settings for the
 * server.
 */
const plainPages: Plugin = {
  name: 'plain-pages',
  // Vite would merge settings that this returns, and leave out what is null.
  config(config) {
    config.server = { ...config.server, watch: null, hmr: { overlay: false } };
  },
};

/** Vitest's own imports have their paths in single quotes, which breaks them in a folder such as "Robin's projects". */
const quotedPaths: Plugin = {
  name: 'quoted-paths',
  transform: (code, id) =>
    id === '\0vitest/browser'
      ? code.replace(/^(import .* from) '(.*)'$/gm, (_, start, path) => `${start} ${JSON.stringify(path)}`)
      : undefined,
};

/**
 * How long a step of a test may take. Only what hangs takes this long: on a machine that runs other builds at the same
 * time, everything may be 25 times slower.
 */
const step = 60_000;

/** Containers can have less memory than their machine. */
const memory = Math.min(totalmem(), process.constrainedMemory() || Number.POSITIVE_INFINITY);
/**
 * How many pages may run tests at the same time. There is one GB for each and what runs beside the tests. Vitest can't keep
 * up with more than 12.
 */
const pages = Math.floor(Math.min(12, availableParallelism() - 1, memory / 2 ** 30));

const browser = playwright({ launchOptions: { executablePath: findChromium() } });

/**
 * Gives whatever waits for an element the limit of `expect.poll`, which the command line can change. Without one, it would
 * wait until the test's own runs out.
 */
const sameLimit: Plugin = {
  name: 'same-limit',
  configureVitest({ project }) {
    browser.options.actionTimeout = project.config.expect.poll?.timeout;
  },
};

export default mergeConfig(
  defineConfig({
    // Before those of the web config, which would serve the pages from source.
    plugins: [bundledPages(), plainPages, quotedPaths, sameLimit],
    test: {
      maxWorkers: Math.max(1, pages),
      testTimeout: 4 * step,
      expect: { poll: { timeout: step } },
      silent: 'passed-only',
      setupFiles: ['devhost/testing/ownWorld.ts', 'devhost/testing/tellSeen.ts'],
      include: ['{packages,plugin,devhost}/**/*.test.{ts,tsx}'],
      browser: {
        enabled: true,
        headless: true,
        // Vitest's own port is above 49151, where Windows may keep ports for itself.
        api: { port: 23_315 },
        // The first page waits until Vite has prepared the dependencies.
        connectTimeout: 10 * step,
        screenshotFailures: false,
        provider: browser,
        instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
      },
    },
  }),
  web,
);
