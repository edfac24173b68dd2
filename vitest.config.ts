import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { findChromium } from './scripts/chromium.js';
import web from './vite.config.ts';

/** The runner rewrites dynamic imports to pass through a global that only its own page has. */
const framesOfTests = {
  name: 'frames-of-tests',
  transformIndexHtml: () => [
    {
      tag: 'script',
      injectTo: 'head-prepend' as const,
      children: 'window.__vitest_browser_runner__ ??= { wrapDynamicImport: load => load() }',
    },
  ],
};

export default mergeConfig(
  web,
  defineConfig({
    plugins: [framesOfTests],
    // In "test", react-native-web skips to the end of every animation.
    define: { 'process.env.NODE_ENV': '"development"' },
    test: {
      // The first plug-in that a test opens is also compiled then.
      expect: { poll: { timeout: 10_000 } },
      silent: 'passed-only',
      setupFiles: 'devhost/testing/ownWorld.ts',
      include: ['{packages,plugin,devhost}/**/*.test.{ts,tsx}'],
      browser: {
        enabled: true,
        headless: true,
        screenshotFailures: false,
        provider: playwright({ launchOptions: { executablePath: findChromium() } }),
        instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
      },
    },
  }),
);
