import { browserStore } from './memory';
import { parameters } from './parameters';

const prefix = `${parameters.world}/plain/`;

const keys = () =>
  Object.keys(browserStore)
    .filter(key => key.startsWith(prefix))
    .map(key => key.slice(prefix.length));

/** Replaces `localStorage`, where the plug-in's libraries store their entries, by a separate one for each world. */
const plainStore = {
  getItem: (key: string) => browserStore.getItem(prefix + key),
  setItem: (key: string, value: string) => browserStore.setItem(prefix + key, value),
  removeItem: (key: string) => browserStore.removeItem(prefix + key),
  clear: () => {
    for (const key of keys()) browserStore.removeItem(prefix + key);
  },
  key: (index: number) => keys()[index] ?? null,
  get length() {
    return keys().length;
  },
};

Object.defineProperty(window, 'localStorage', {
  value: new Proxy(plainStore, {
    ownKeys: keys,
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  }),
});
