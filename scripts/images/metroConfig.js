import { fileURLToPath } from 'node:url';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { createHarmonyMetroConfig } from '@react-native-oh/react-native-harmony/metro.config.js';

/** @import { MetroConfig } from '@react-native/metro-config' */

/** @param {string} root @param {string} system */
export function metroConfig(root, system) {
  // The three systems are bundled at the same time, so they share the processor.
  const common = {
    maxWorkers: 3,
    // Only Linux finds the files without this.
    watchFolders: [root],
    resolver: { platforms: ['android', 'ios', 'harmony'] },
    transformer: { babelTransformerPath: fileURLToPath(new URL('./babelTransformer.cjs', import.meta.url)) },
  };
  return mergeConfig(getDefaultConfig(root), system === 'harmony' ? harmony() : {}, common);
}

/** @returns {MetroConfig} */
function harmony() {
  const port = createHarmonyMetroConfig({
    reactNativeHarmonyPackageName: '@react-native-oh/react-native-harmony',
  });
  const resolve = port.resolver?.resolveRequest;
  if (!resolve) throw new Error("HarmonyOS's React Native no longer resolves its own modules");
  return {
    ...port,
    resolver: {
      ...port.resolver,
      // Libraries without files for HarmonyOS would resolve to their dummies for the web. Their files for iOS are real
      // ones.
      resolveRequest(context, name, platform) {
        // HarmonyOS has no native screens. The navigator's file for browsers does without them.
        if (name.endsWith('/NativeStackView')) {
          return context.resolveRequest({ ...context, preferNativePlatform: false }, name, null);
        }
        const found = resolve(context, name, platform);
        const inLibrary = name.startsWith('.') && /[/\\]node_modules[/\\]/.test(context.originModulePath);
        const knowsHarmony = found.type === 'sourceFile' && found.filePath.includes('.harmony.');
        return inLibrary && !knowsHarmony ? context.resolveRequest(context, name, 'ios') : found;
      },
    },
  };
}
