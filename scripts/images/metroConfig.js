import { fileURLToPath } from 'node:url';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { createHarmonyMetroConfig } from '@react-native-oh/react-native-harmony/metro.config.js';

/** @import { MetroConfig } from '@react-native/metro-config' */

/** @param {string} root @param {string} system */
export function metroConfig(root, system) {
  // The three systems are bundled side by side.
  const common = {
    maxWorkers: 3,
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
      // A library that doesn't know HarmonyOS has a dummy there, for the web: its iOS half is the real one.
      resolveRequest(context, name, platform) {
        // The navigator draws its stack with native screens, which HarmonyOS lacks, or without: browsers run that half.
        if (name.endsWith('/NativeStackView')) {
          return context.resolveRequest({ ...context, preferNativePlatform: false }, name, null);
        }
        const found = resolve(context, name, platform);
        const inLibrary = name.startsWith('.') && context.originModulePath.includes('/node_modules/');
        const knowsHarmony = found.type === 'sourceFile' && found.filePath.includes('.harmony.');
        return inLibrary && !knowsHarmony ? context.resolveRequest(context, name, 'ios') : found;
      },
    },
  };
}
