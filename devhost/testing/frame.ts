import '../host';
import { prepareSession } from '../session';

declare global {
  interface Window {
    load?: (path: string) => Promise<unknown>;
  }
}

const prepared = prepareSession();

window.load = async path => {
  await prepared;
  return import(/* @vite-ignore */ path);
};
