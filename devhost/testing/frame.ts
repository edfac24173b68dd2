import '../host';
import { prepareSession } from '../session';

declare global {
  interface Window {
    load?: (path: string) => Promise<unknown>;
  }
}

const modules = import.meta.glob([
  '/{packages,plugin}/**/src/**/*.{ts,tsx}',
  '/devhost/react-native.ts',
  '!**/*.{test,d}.*',
  '!**/testing/**',
]);

const prepared = prepareSession();

window.load = async path => {
  await prepared;
  const load = modules[path];
  if (!load) throw new Error(`There is no module ${path}`);
  return load();
};
