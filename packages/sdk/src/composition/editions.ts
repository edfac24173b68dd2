import { gereralAccountClient, gereralIotClient, gereralUserClient } from '../http/GeneralHttpClient';
import { harmonyIotClient, harmonyUserClient } from '../http/hostClients';
import { iotRequests, userRequests } from '../http/hostRequests';
import type { IHttpClient } from '../http/IHttpClient';

/** How the services of one edition reach the cloud, and what they read as soon as they are built. */
export interface Edition {
  user: IHttpClient;
  iot: IHttpClient;
  /** Who issues sign keys. */
  signKeys: IHttpClient;
  /** For the APIs of homes, sessions and the inbox. */
  direct: { user: IHttpClient; iot: IHttpClient };
  paths: { products: string; homes: string; smsCode: string };
  readsAtStart: 'session and home' | 'devices';
}

const current: Edition = {
  user: userRequests,
  iot: iotRequests,
  signKeys: userRequests,
  direct: { user: gereralUserClient, iot: gereralIotClient },
  paths: { products: '/api/v5/product', homes: '/v3/user/homes', smsCode: '/api/v4/sms/code/send' },
  readsAtStart: 'devices',
};

/**
 * A plug-in may carry several editions side by side. They share no state: each has its own services, with its own login
 * state and its own lists.
 */
export const editions = {
  /** The personal center's, and that of the message center's share store. */
  full: current,
  /** That of the sign-in plug-in, of the device repository and of the inbox. */
  signIn: {
    user: harmonyUserClient,
    iot: harmonyIotClient,
    signKeys: gereralAccountClient,
    direct: { user: harmonyUserClient, iot: harmonyIotClient },
    paths: { products: '/api/v4/product', homes: '/v2/user/homes', smsCode: '/api/v3/sms/sendCode' },
    readsAtStart: 'session and home',
  },
  /** That of the message center's share messages. */
  shareFlow: current,
} satisfies Record<string, Edition>;

export type EditionName = keyof typeof editions;

/** Builds what an edition has as a whole, when something of it is first used, and keeps it. */
export function perEdition<Built extends object>(
  build: (name: EditionName) => Built,
): Readonly<Record<EditionName, Built>> {
  const built: Partial<Record<EditionName, Built>> = {};
  const take = (name: EditionName): Built => {
    built[name] ??= build(name);
    return built[name];
  };
  return {
    get full() {
      return take('full');
    },
    get signIn() {
      return take('signIn');
    },
    get shareFlow() {
      return take('shareFlow');
    },
  };
}
