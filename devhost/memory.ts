import { parameters } from './parameters';

/** The browser's store. Plug-ins only see their world's part of it. */
export const browserStore = window.localStorage;

export interface Memory {
  get<Value>(key: string): Value | undefined;
  set(key: string, value: unknown): void;
  /** Calls the listener when another page of the same phone changes the value. */
  onChange(key: string, listener: () => void): void;
}

/** The phone app's storage in a world. All its plug-ins share it, and it is kept when the page closes. */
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
