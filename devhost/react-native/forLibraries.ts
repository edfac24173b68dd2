/** Libraries use their code for the web. Some only expect this registry to exist when they are loaded. */
export * from 'react-native-web';
export const TurboModuleRegistry = { get: () => null, getEnforcing: () => ({}) };
