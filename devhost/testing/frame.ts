import '../host';
import { signInSeededUser } from '../session';

declare global {
  interface Window {
    load?: (path: string) => Promise<unknown>;
  }
}

const signedIn = signInSeededUser();

window.load = async path => {
  await signedIn;
  return import(/* @vite-ignore */ path);
};
