import type { IStorageStore } from '../storage/IStorageStore';
import { readRecord } from '../storage/readRecord';
import type { LastLoginInfo } from './LastLoginInfo';

const key = 'qx-lastLoginInfo';

export class AccountLocalSource {
  constructor(private readonly qxStorage: IStorageStore) {}

  saveLastLoginInfo(info: LastLoginInfo): Promise<void> {
    return this.qxStorage.setStringAsync(key, JSON.stringify(info));
  }

  async getLastLoginInfo(): Promise<LastLoginInfo | null> {
    return (await readRecord<LastLoginInfo>(this.qxStorage, key, true)) ?? null;
  }

  /** Keeps an empty text: without one, the next reading would look for an older sign-in in the plain store. */
  removeLastLoginInfo(): Promise<void> {
    return this.qxStorage.setStringAsync(key, '');
  }
}
