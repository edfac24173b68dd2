import { randomBytes } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { BirthdayEditable } from '../../packages/sdk/src/profile/BirthdayEditable';
import { Gender } from '../../packages/sdk/src/profile/Gender';
import { type Account, firstUid, iotIdOf, seededAccounts } from './accounts';
import { seededAppliances, seededShares } from './appliances';
import { seededFeedback } from './feedback';
import { type Draft, greet, type Message, tellThePast } from './messages';
import type { Upload } from './Upload';
import { userRecord } from './userRecord';

/** A request as the cloud has read it. */
export interface LoggedRequest {
  /** The data centre, or "user", "iot" or "mall". */
  api: string;
  method: string;
  path: string;
  headers: Record<string, string>;
  fields: Record<string, unknown>;
}

/** An answer that a test or a person has chosen instead of the cloud's own. */
export interface ForcedAnswer {
  path: string;
  /** "account" means every data centre. */
  api?: string;
  /** The whole body. Without it, the cloud's own answer is sent. */
  answer?: unknown;
  /** 0 stands for a lost connection. */
  status?: number;
  delay?: number;
  times?: number;
}

/** The settings by which a world can differ from the usual one. */
export interface Settings {
  /** True when the cloud doesn't know this phone yet, so that a password alone doesn't sign in. */
  newDevice: boolean;
  /** The error code of firmware updates that are started from now on. Empty if they succeed. */
  updateFailure: string;
  /** The speed of firmware updates, as a multiple of the usual one. A change also affects updates under way. */
  updateSpeed: number;
}

export const randomText = (length: number) => randomBytes(length).toString('hex').slice(0, length);

/** A separate cloud. Nothing that happens in one world can be seen in another. */
export class World {
  readonly begun = Date.now();
  readonly accounts: Account[] = [];
  readonly requests: LoggedRequest[] = [];
  readonly forced: ForcedAnswer[] = [];
  /** Tells each path whose delayed answers are to be sent at once. */
  readonly releases = new EventEmitter();
  readonly settings: Settings = { newDevice: false, updateFailure: '', updateSpeed: 1 };
  /** The issued sign keys, by API and seed. */
  readonly signKeys = new Map<string, string>();
  /** Captchas that were requested and not used yet. */
  readonly captchas = new Set<string>();
  /** The codes that were sent: by which API, for which purpose, and to whom. */
  readonly codesSent = new Set<string>();
  appliances = seededAppliances();
  shares = seededShares();
  feedback = seededFeedback();
  /** The messages in all inboxes. */
  messages: Message[] = [];
  /** Pictures that users sent. */
  readonly uploads: Upload[] = [];
  private readonly tokens = new Map<string, Account>();
  private nextUid = firstUid;
  private nextMessage = 1;

  constructor() {
    for (const seed of structuredClone(seededAccounts)) this.addAccount(seed);
    tellThePast(this);
  }

  addAccount(account: Partial<Account>): Account {
    const uid = this.nextUid++;
    const { UNKNOWN } = Gender;
    const whole: Account = {
      uid,
      nickname: `User ${uid}`,
      identities: {},
      wrongTries: 0,
      lockedUntil: 0,
      mallProfile: { gender: UNKNOWN, birthday: '', birthdayEditable: BirthdayEditable.YES, floorType: [] },
      contacts: new Set(),
      consents: { improvementPlanAgree: false, recommendationAgree: true },
      messenger: {
        systemSwitch: true,
        shareSwitch: true,
        marketingSwitch: true,
        forbiddenDeviceDuids: [],
      },
      ...account,
    };
    this.accounts.push(whole);
    greet(this, uid);
    return whole;
  }

  /** Removes an account with its devices and their shares. */
  removeAccount(account: Account): void {
    const { uid } = account;
    const gone = this.appliances.filter(({ owner }) => owner === uid).map(({ device }) => device.duid);
    this.shares = this.shares.filter(({ to, duid }) => to !== uid && !gone.includes(duid));
    this.appliances = this.appliances.filter(({ owner }) => owner !== uid);
    this.accounts.splice(this.accounts.indexOf(account), 1);
  }

  /** Sends a message, as if it had arrived `age` milliseconds ago. */
  send(draft: Draft, age = 0): Message {
    const message = { ...draft, id: this.nextMessage++, time: Date.now() - age };
    this.messages.push(message);
    return message;
  }

  /** The accounts of a data centre. Each data centre only knows its own. */
  accountsAt(dataCentre: string): Account[] {
    return this.accounts.filter(({ dataCentres }) => !dataCentres || dataCentres.includes(dataCentre));
  }

  /** Signs an account in and returns the answer to that. */
  signIn(account: Account, files: string) {
    account.wrongTries = 0;
    account.lockedUntil = 0;
    const qxiot = { u: iotIdOf(account), s: randomText(8), h: randomText(16) };
    return { ...userRecord(account, files), token: this.issueToken('user', account), qxiot };
  }

  issueToken(api: string, owner: Account): string {
    const token = `${api}-${randomText(32)}`;
    this.tokens.set(token, owner);
    return token;
  }

  endSessions(account: Account): void {
    for (const [token, owner] of this.tokens) if (owner === account) this.tokens.delete(token);
  }

  /** The account that a token of this API belongs to. Undefined when the account was deleted. */
  ownerOf(api: string, token = ''): Account | undefined {
    const owner = token.startsWith(`${api}-`) ? this.tokens.get(token) : undefined;
    return owner && this.accounts.includes(owner) ? owner : undefined;
  }
}

const worlds = new Map<string, World>();
const mostWorlds = 500;

/**
 * A world is created when it is first used. If there are too many, the one that hasn't been used for longest is
 * dropped.
 */
export function worldNamed(name: string): World {
  const world = worlds.get(name) ?? new World();
  worlds.delete(name);
  worlds.set(name, world);
  const [oldest = name] = worlds.keys();
  if (worlds.size > mostWorlds) worlds.delete(oldest);
  return world;
}
