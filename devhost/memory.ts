import { parameters } from './parameters';

/** The browser's own store, before the plug-in gets to see only its world's part of it. */
const store = window.localStorage;

/** What the phone app keeps in this world: all its plug-ins share it, and it outlives the page. */
export const memory = {
  get<Value>(key: string): Value | undefined {
    const text = store.getItem(`${parameters.world}/host/${key}`);
    return text === null ? undefined : JSON.parse(text);
  },
  set(key: string, value: unknown): void {
    const place = `${parameters.world}/host/${key}`;
    if (value === undefined) store.removeItem(place);
    else store.setItem(place, JSON.stringify(value));
  },
};

const prefix = `${parameters.world}/plain/`;

/** The phone's plain store, on which libraries of the plug-in keep their entries: one for each world. */
const plainStore = {
  getItem: (key: string) => store.getItem(prefix + key),
  setItem: (key: string, value: string) => store.setItem(prefix + key, value),
  removeItem: (key: string) => store.removeItem(prefix + key),
  clear: () => {
    for (const key of plainKeys()) store.removeItem(prefix + key);
  },
  key: (index: number) => plainKeys()[index] ?? null,
  get length() {
    return plainKeys().length;
  },
};

const plainKeys = () =>
  Object.keys(store)
    .filter(key => key.startsWith(prefix))
    .map(key => key.slice(prefix.length));

Object.defineProperty(window, 'localStorage', {
  value: new Proxy(plainStore, {
    ownKeys: plainKeys,
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  }),
});
