import { randomBytes } from 'node:crypto';
import { BirthdayEditable, Gender } from '../../packages/sdk/src/profile/enums';
import { type Account, firstUid, iotIdOf, seededAccounts } from './accounts';
import { seededAppliances, seededShares } from './appliances';
import { seededFeedback } from './feedback';
import { type Draft, greet, type Message, tellThePast } from './messages';
import type { Upload } from './Upload';
import { userRecord } from './userRecord';

/** One request as the cloud reads it. */
export interface LoggedRequest {
  /** The data centre, or "user", "iot" or "mall". */
  api: string;
  method: string;
  path: string;
  headers: Record<string, string>;
  fields: Record<string, unknown>;
}

/** An answer that somebody chose in place of the cloud's own. */
export interface ForcedAnswer {
  path: string;
  /** "account" means every data centre. */
  api?: string;
  /** The whole body; the cloud's own unless given. */
  answer?: unknown;
  /** 0 is a lost connection. */
  status?: number;
  delay?: number;
  times?: number;
}

/** What a world does differently from a usual day. */
export interface Settings {
  /** Passwords alone don't sign in: the cloud sees this phone for the first time. */
  newDevice: boolean;
  /** The code with which firmware updates fail that are started from now on, if they do. */
  updateFailure: string;
  /** How many times as fast as usual firmware updates are. One that runs jumps ahead with it. */
  updateSpeed: number;
}

export const randomText = (length: number) => randomBytes(length).toString('hex').slice(0, length);

/** A cloud of its own: nothing that happens in one world is seen in another. */
export class World {
  readonly begun = Date.now();
  readonly accounts: Account[] = [];
  readonly requests: LoggedRequest[] = [];
  readonly forced: ForcedAnswer[] = [];
  readonly settings: Settings = { newDevice: false, updateFailure: '', updateSpeed: 1 };
  /** Sign keys by the API that issued them and the seed. */
  readonly signKeys = new Map<string, string>();
  /** Captchas that were asked for and not used yet. */
  readonly captchas = new Set<string>();
  /** Which API sent a code, for which purpose, and to which phone number or e-mail address. */
  readonly codesSent = new Set<string>();
  appliances = seededAppliances();
  shares = seededShares();
  feedback = seededFeedback();
  /** What the accounts find in their inboxes. */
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
      ...{ uid, nickname: `User ${uid}`, identities: {}, wrongTries: 0, lockedUntil: 0 },
      mallProfile: { gender: UNKNOWN, birthday: '', birthdayEditable: BirthdayEditable.YES, floorType: [] },
      contacts: new Set(),
      consents: { improvementPlanAgree: false, recommendationAgree: true },
      messenger: {
        ...{ systemSwitch: true, shareSwitch: true, marketingSwitch: true, forbiddenDeviceDuids: [] },
      },
      ...account,
    };
    this.accounts.push(whole);
    greet(this, uid);
    return whole;
  }

  /** Devices and what was shared go with their owner. */
  removeAccount(account: Account): void {
    const { uid } = account;
    const gone = this.appliances.filter(({ owner }) => owner === uid).map(({ device }) => device.duid);
    this.shares = this.shares.filter(({ to, duid }) => to !== uid && !gone.includes(duid));
    this.appliances = this.appliances.filter(({ owner }) => owner !== uid);
    this.accounts.splice(this.accounts.indexOf(account), 1);
  }

  /** Puts a message into an inbox, as if it had come some milliseconds ago. */
  send(draft: Draft, age = 0): Message {
    const message = { ...draft, id: this.nextMessage++, time: Date.now() - age };
    this.messages.push(message);
    return message;
  }

  /** Data centres don't share their accounts. */
  accountsAt(dataCentre: string): Account[] {
    return this.accounts.filter(({ dataCentres }) => !dataCentres || dataCentres.includes(dataCentre));
  }

  /** What a sign-in answers. */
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

  /** Whose token of this API it is. Nobody's when the account is gone. */
  ownerOf(api: string, token = ''): Account | undefined {
    const owner = token.startsWith(`${api}-`) ? this.tokens.get(token) : undefined;
    return owner && this.accounts.includes(owner) ? owner : undefined;
  }
}

const worlds = new Map<string, World>();
const mostWorlds = 500;

/** Made at first use. When there are very many, the one that was longest left alone is dropped. */
export function worldNamed(name: string): World {
  const world = worlds.get(name) ?? new World();
  worlds.delete(name);
  worlds.set(name, world);
  const [oldest = name] = worlds.keys();
  if (worlds.size > mostWorlds) worlds.delete(oldest);
  return world;
}
