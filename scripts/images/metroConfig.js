import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { createHarmonyMetroConfig } from '@react-native-oh/react-native-harmony/metro.config.js';
import { copyOf } from './libraryCopies.js';

/** @import { MetroConfig } from '@react-native/metro-config' */

/** @param {string} root @param {string} system */
export function metroConfig(root, system) {
  // The three systems are bundled at the same time, so they share the processor.
  const common = {
    maxWorkers: 3,
    // Only Linux finds the files without this.
    watchFolders: [root],
    resolver: { platforms: ['android', 'ios', 'harmony'] },
  };
  const config = mergeConfig(getDefaultConfig(root), system === 'harmony' ? harmony() : {}, common);
  const resolve = config.resolver.resolveRequest;
  return mergeConfig(config, {
    resolver: {
      resolveRequest(context, name, platform) {
        const copy = isLibrary(context.originModulePath) ? undefined : copyOf(name);
        if (copy) return { type: 'sourceFile', filePath: copy };
        return (resolve ?? context.resolveRequest)(context, name, platform);
      },
    },
  });
}

/** @param {string} path */
const isLibrary = path => /[/\\]node_modules[/\\]/.test(path);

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
        const inLibrary = name.startsWith('.') && isLibrary(context.originModulePath);
        const knowsHarmony = found.type === 'sourceFile' && found.filePath.includes('.harmony.');
        return inLibrary && !knowsHarmony ? context.resolveRequest(context, name, 'ios') : found;
      },
    },
  };
}
