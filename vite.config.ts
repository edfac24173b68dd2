import { defineConfig } from 'vite';
import { extensions, pages, phonePlatform, pictures } from './devhost/vite.ts';
import manifest from './package.json' with { type: 'json' };
import { renderIcons } from './scripts/icons/render.js';

const nativeOnly = ['react-native', 'react-native-webview', 'lottie-react-native'];

await renderIcons();

export default defineConfig({
  appType: 'mpa',
  plugins: [phonePlatform(), pictures(), pages()],
  define: { __DEV__: 'true', global: 'globalThis' },
  resolve: { extensions },
  server: { port: Number(process.env.PORT) || 5173 },
  optimizeDeps: {
    // Named up front, so that no dependency is found late and reloads a running page or test.
    include: [
      ...Object.keys(manifest.dependencies).filter(name => !nativeOnly.includes(name)),
      'react/jsx-dev-runtime',
      'react/jsx-runtime',
      'react-dom/client',
      'zustand/react/shallow',
      'zustand/vanilla',
      '@noble/ciphers/aes.js',
      '@noble/hashes/hmac.js',
      '@noble/hashes/legacy.js',
      '@noble/hashes/sha2.js',
      '@noble/hashes/utils.js',
    ],
    exclude: ['@noble/ciphers', '@noble/hashes'],
    rolldownOptions: { plugins: [phonePlatform()], resolve: { extensions } },
  },
});
