export * from './CommonSdk';
export * from './CoreSdk';
