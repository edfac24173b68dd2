/*
 * Keeps the account profile, the mall profile, the mall token and the list of regions as JSON
 * under separate keys. The regions are shared by all users, while the other keys end in the user's
 * id. Mall data is checked again when it is read, and tokens and regions also expire. A read of
 * mall data that finds nothing usable gives undefined, so that the caller can turn to the cloud.
 */
import { attempt } from '../log/attempt';
import { isFresh } from '../storage/isFresh';
import type { QXStorage } from '../storage/QXStorage';
import { readRecord } from '../storage/readRecord';
import { hasRegions, type MallRegionList, type MallUserProfile } from './MallRemoteSource';
import { mallUserProfileIn } from './mallUserProfileIn';
import { hasToken, type MallTokenReply } from './ProfileRemoteSource';

interface Dated {
  /** When it was stored, in milliseconds. */
  timestamp: number;
}

interface KeptToken extends Dated {
  token: MallTokenReply;
}

/**
 * 29 days, or 2,505,600,000 ms, for tokens and regions alike. The profiles carry no timestamp and
 * don't expire.
 */
const lifetimeMs = 29 * 24 * 60 * 60 * 1000;

/**
 * The encrypted token and the old plain one share this key, so the removal in `getMallToken` must
 * stay limited to a store without encryption.
 */
const tokenKey = (uid: string) => `mallToken_${uid}`;

/** Stores users' data between visits. Without a user's id nothing is stored, since the next user would see it. */
export class ProfileLocalSource {
  /** Tokens are credentials: without an encrypted store, they are only held in memory. */
  private readonly tokensInMemory = new Map<string, KeptToken>();

  constructor(private readonly storage: QXStorage) {}

  getUserProfile(uid: string): Promise<Record<string, unknown> | undefined> {
    return readRecord(this.storage, `userProfile_${uid}`);
  }

  async saveUserProfile(profile: object, uid: string): Promise<void> {
    await this.storage.setStringAsync(`userProfile_${uid}`, JSON.stringify(profile));
  }

  async getMallUserProfile(uid: string): Promise<MallUserProfile | undefined> {
    return uid ? mallUserProfileIn(await readRecord(this.storage, `mallUserProfile_${uid}`)) : undefined;
  }

  async saveMallUserProfile(profile: MallUserProfile, uid: string): Promise<void> {
    if (uid) await this.storage.setStringAsync(`mallUserProfile_${uid}`, JSON.stringify(profile));
  }

  async getMallToken(uid: string): Promise<MallTokenReply | undefined> {
    if (!uid) return undefined;
    const kept = this.storage.isEncrypted
      ? await readRecord<KeptToken>(this.storage, tokenKey(uid), true)
      : this.tokensInMemory.get(uid);
    // Earlier versions stored the token in plain text. Remove that copy.
    if (!this.storage.isEncrypted) {
      // Not awaited, so the caller doesn't wait for the removal.
      attempt('ProfileLocalSource', this.storage.removeItemAsync(tokenKey(uid)));
    }
    // A kept `{ token: {} }` has a token that is no text, so it counts as none and a new one is
    // fetched.
    return kept && hasToken(kept.token) && isFresh(kept.timestamp, lifetimeMs) ? kept.token : undefined;
  }

  async saveMallToken(token: MallTokenReply, uid: string): Promise<void> {
    if (!uid) return;
    const kept = { token, timestamp: Date.now() };
    if (this.storage.isEncrypted) await this.storage.setStringAsync(tokenKey(uid), JSON.stringify(kept));
    else this.tokensInMemory.set(uid, kept);
  }

  async getRegionList(): Promise<MallRegionList | undefined> {
    const kept = await readRecord<Dated & { regions: MallRegionList }>(this.storage, 'regionList');
    // A list dated 60 seconds in the future isn't fresh either, so a clock that was set back can't
    // prolong its life.
    return kept && hasRegions(kept.regions) && isFresh(kept.timestamp, lifetimeMs) ? kept.regions : undefined;
  }

  async saveRegionList(regions: MallRegionList): Promise<void> {
    await this.storage.setStringAsync('regionList', JSON.stringify({ regions, timestamp: Date.now() }));
  }
}
