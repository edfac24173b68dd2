import { randomBytes } from 'node:crypto';

/** What a server refuses with; `code` and `message` go into the envelope. */
export class Refusal {
  constructor(
    readonly code: number | string,
    readonly message: string,
  ) {}
}

export interface Account {
  uid: number;
  /** Dial code and number, as "86 13800138000". */
  phone?: string;
  email?: string;
  password?: string;
  nickname: string;
  country?: string;
  /** Third-party accounts, by platform. */
  identities: Record<string, string>;
  wrongPasswords: number;
}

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
}

export const randomText = (length: number) => randomBytes(length).toString('hex').slice(0, length);

const password = 'Passw0rd1';

const seeds: Partial<Account>[] = [
  { email: 'user@example.com', password, nickname: 'Robin' },
  { phone: '86 13800138000', password, nickname: '小明' },
  // Has never set a password: a code alone doesn't sign in.
  { email: 'nopassword@example.com', phone: '86 13800138039', nickname: 'Kim' },
  // Belongs to somebody's accounts at other platforms already.
  {
    ...{ email: 'bound@example.com', phone: '86 13800138028', password, nickname: 'Sam' },
    identities: { WECHAT: 'sam', GOOGLE: 'sam', FACEBOOK: 'sam', APPLE: 'sam', CTID: 'sam', HARMONY: 'sam' },
  },
  { email: 'locked@example.com', phone: '86 13800138040', password, nickname: 'Lee', wrongPasswords: 5 },
];

/** A cloud of its own: nothing that happens in one world is seen in another. */
export class World {
  readonly accounts: Account[] = [];
  readonly requests: LoggedRequest[] = [];
  readonly forced: ForcedAnswer[] = [];
  readonly settings: Settings = { newDevice: false };
  /** Sign keys by the API that issued them and the seed. */
  readonly signKeys = new Map<string, string>();
  /** Captchas that were asked for and not used yet. */
  readonly captchas = new Set<string>();
  /** Phone numbers and e-mail addresses to which a code was sent. */
  readonly codesSent = new Set<string>();
  /** Access tokens of users and of the mall, with whose they are. */
  readonly tokens = new Map<string, Account>();

  constructor() {
    for (const seed of seeds) this.addAccount(seed);
  }

  addAccount(account: Partial<Account>): Account {
    const uid = 1000 + this.accounts.length;
    const whole = { uid, nickname: `User ${uid}`, identities: {}, wrongPasswords: 0, ...account };
    this.accounts.push(whole);
    return whole;
  }

  /** What a sign-in answers. */
  signIn(account: Account) {
    const token = randomText(32);
    this.tokens.set(token, account);
    account.wrongPasswords = 0;
    const { uid, nickname, email, phone, country } = account;
    const qxiot = { u: `iot-${uid}`, s: randomText(8), h: randomText(16) };
    return { uid, token, qxiot, nickname, email, mobile: phone?.split(' ')[1], country };
  }
}

const worlds = new Map<string, World>();
const mostWorlds = 500;

/** Made at first use. When there are very many, the oldest is dropped. */
export function worldNamed(name: string): World {
  const known = worlds.get(name);
  if (known) return known;
  const [oldest] = worlds.keys();
  if (worlds.size >= mostWorlds && oldest !== undefined) worlds.delete(oldest);
  const world = new World();
  worlds.set(name, world);
  return world;
}
