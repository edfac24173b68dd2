/** Libraries keep their web branches; some only look for a registry while they load. */
export * from 'react-native-web';
export const TurboModuleRegistry = { get: () => null, getEnforcing: () => ({}) };
