import { PlainStoreImpl } from '@norvane/sdk/src/storage/PlainStoreImpl';

const store = new PlainStoreImpl();

/** The phone's plain store, which all plug-ins share. */
export const localStorage = {
  setItem: store.setItemAsync,
  getItem: async (key: string) => (key ? ((await store.getItemAsync(key)) ?? null) : null),
  deleteItem: store.removeItemAsync,
};
