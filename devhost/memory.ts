import { parameters } from './parameters';

/** The browser's own store, before the plug-in gets to see only its world's part of it. */
export const browserStore = window.localStorage;

export interface Memory {
  get<Value>(key: string): Value | undefined;
  set(key: string, value: unknown): void;
  /** Hears of what other pages of the same phone change. */
  onChange(key: string, listener: () => void): void;
}

/** What the phone app keeps in a world: all its plug-ins share it, and it outlives the page. */
export function memoryOf(world: string): Memory {
  const place = (key: string) => `${world}/host/${key}`;
  return {
    get(key) {
      const text = browserStore.getItem(place(key));
      return text === null ? undefined : JSON.parse(text);
    },
    set(key, value) {
      if (value === undefined) browserStore.removeItem(place(key));
      else browserStore.setItem(place(key), JSON.stringify(value));
    },
    onChange(key, listener) {
      window.addEventListener('storage', event => {
        if (event.key === place(key)) listener();
      });
    },
  };
}

export const memory = memoryOf(parameters.world);
