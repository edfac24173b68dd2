/** Whether the phone is online. Offline, every request of the page fails as on a phone without network. */
let isOnline = true;

const nowhere = 'http://offline.invalid/';
const { open } = XMLHttpRequest.prototype;

XMLHttpRequest.prototype.open = function (method: string, url: string | URL, ...rest: unknown[]) {
  return Reflect.apply(open, this, [method, isOnline ? url : nowhere, ...rest]);
};

Object.defineProperty(navigator, 'onLine', { get: () => isOnline });

export const network = {
  isOnline: () => isOnline,
  setOnline(flag: boolean): void {
    isOnline = flag;
    window.dispatchEvent(new Event(flag ? 'online' : 'offline'));
  },
};
