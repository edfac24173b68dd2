import type { IHttpClient } from '../http/IHttpClient';

/**
 * How the services of one edition reach the cloud, and what they read as soon as they are built. A plug-in may carry
 * several editions side by side. They share no state: each has services of its own.
 */
export interface Edition {
  user: IHttpClient;
  iot: IHttpClient;
  /** For the user API's requests about homes. */
  home: IHttpClient;
  /** Who issues sign keys. */
  signKeys: IHttpClient;
  paths: { products: string; homes: string; smsCode: string };
  readsAtStart: 'session and home' | 'devices';
}
