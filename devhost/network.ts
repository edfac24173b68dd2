/** Whether the phone is online. While it isn't, all requests of the page fail. */
let isOnline = true;

/** For requests that don't come from the phone and so always work. */
export const browserFetch = window.fetch.bind(window);
const { send } = XMLHttpRequest.prototype;

window.fetch = (...request) =>
  isOnline ? browserFetch(...request) : Promise.reject(new TypeError('The phone is offline'));

XMLHttpRequest.prototype.send = function (body) {
  if (isOnline) send.call(this, body);
  else setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
};

Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
// Libraries would only listen to this object, if the browser has it, and not to the events below.
Object.defineProperty(navigator, 'connection', { value: undefined });

export const network = {
  isOnline: () => isOnline,
  setOnline(flag: boolean): void {
    isOnline = flag;
    window.dispatchEvent(new Event(flag ? 'online' : 'offline'));
  },
};
