import '../host';

declare global {
  interface Window {
    load?: (path: string) => Promise<unknown>;
  }
}

window.load = path => import(/* @vite-ignore */ path);
window.dispatchEvent(new Event('ready'));
