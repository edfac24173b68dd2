import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { bundledPages } from './devhost/testing/bundledPages.ts';
import { findChromium } from './scripts/chromium.js';
import web from './vite.config.ts';

export default mergeConfig(
  defineConfig({
    // Before those of the web config, which would serve the pages from source.
    plugins: [bundledPages()],
    test: {
      // Only what hangs takes this long: a machine that is busy with other things may be ten times slower.
      testTimeout: 120_000,
      expect: { poll: { timeout: 30_000 } },
      silent: 'passed-only',
      setupFiles: 'devhost/testing/ownWorld.ts',
      include: ['{packages,plugin,devhost}/**/*.test.{ts,tsx}'],
      browser: {
        enabled: true,
        headless: true,
        screenshotFailures: false,
        provider: playwright({
          launchOptions: { executablePath: findChromium() },
          // Without this limit, whatever waits for an element does so until the test's own runs out.
          actionTimeout: 30_000,
        }),
        instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
      },
    },
  }),
  web,
);
