/** Whether the phone is online. Offline, every request of the page fails as on a phone without network. */
let isOnline = true;

/** For what isn't the phone's own traffic. */
export const browserFetch = window.fetch.bind(window);
const { send } = XMLHttpRequest.prototype;

window.fetch = (...request) =>
  isOnline ? browserFetch(...request) : Promise.reject(new TypeError('The phone is offline'));

XMLHttpRequest.prototype.send = function (body) {
  if (isOnline) send.call(this, body);
  else setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
};

Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
// Where a browser knows the kind of its connection, libraries listen to that alone.
Object.defineProperty(navigator, 'connection', { value: undefined });

export const network = {
  isOnline: () => isOnline,
  setOnline(flag: boolean): void {
    isOnline = flag;
    window.dispatchEvent(new Event(flag ? 'online' : 'offline'));
  },
};
