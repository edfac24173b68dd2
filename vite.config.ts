import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { ownCache } from './devhost/ownCache.ts';
import {
  cloud,
  extensions,
  livePages,
  nativeViews,
  phonePlatform,
  pictures,
  programs,
} from './devhost/vite.ts';
import lock from './package-lock.json' with { type: 'json' };
import { renderIcons } from './scripts/icons/render.js';

const nativeOnly = ['react-native', ...Object.keys(nativeViews)];
/** Imported, so that Vite starts again when packages are installed. */
const packages: Record<string, { version?: string; dependencies?: object; link?: boolean }> = lock.packages;
/** What our own packages depend on. */
const dependencies = Object.entries(packages)
  .filter(([path]) => !path.includes('node_modules/'))
  .flatMap(([, own]) => Object.keys(own.dependencies ?? {}))
  .filter(name => !packages[`node_modules/${name}`]?.link && !nativeOnly.includes(name));
/** Many libraries for React Native have JSX in such files. */
const moduleTypes = { '.js': 'jsx' } as const;

await renderIcons();
// This file is loaded again when it changes, and by each server of the tests.
process.env.VITE_CACHE ??= await ownCache();

export default defineConfig({
  appType: 'mpa',
  cacheDir: process.env.VITE_CACHE,
  plugins: [
    // Saved changes show on the open page, which keeps its state. During tests, nothing is saved.
    process.env.VITEST ? [] : react(),
    phonePlatform(),
    pictures(),
    programs(),
    cloud(),
    livePages(),
  ],
  // In "test", react-native-web skips to the end of every animation.
  define: { __DEV__: 'true', global: 'globalThis', 'process.env.NODE_ENV': '"development"' },
  resolve: { extensions },
  build: { rolldownOptions: { moduleTypes } },
  // Some machines take "localhost" for ::1, and development containers forward only this address.
  server: { host: '127.0.0.1', port: Number(process.env.PORT) || 5173 },
  optimizeDeps: {
    // Named up front, so that no dependency is found late and reloads a running page or test.
    include: [
      ...dependencies,
      'axe-core',
      'react/jsx-dev-runtime',
      'react/jsx-runtime',
      'react-dom/client',
      'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer.js',
      'lottie-web/build/player/lottie_light',
      'zustand/shallow',
      'zustand/vanilla',
      '@noble/ciphers/aes.js',
      '@noble/hashes/hmac.js',
      '@noble/hashes/legacy.js',
      '@noble/hashes/sha2.js',
      '@noble/hashes/utils.js',
    ],
    exclude: ['@noble/ciphers', '@noble/hashes'],
    rolldownOptions: { plugins: [phonePlatform()], resolve: { extensions }, moduleTypes },
  },
});
