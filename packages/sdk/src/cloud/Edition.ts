import type { IHttpClient } from '../http/IHttpClient';

/**
 * How the services of one edition reach the cloud, and what they read on construction. A plug-in may carry several
 * editions. They share no state: each has its own services.
 */
export interface Edition {
  user: IHttpClient;
  iot: IHttpClient;
  /** For the home endpoints of the user API. */
  home: IHttpClient;
  /** Who issues sign keys. */
  signKeys: IHttpClient;
  paths: { products: string; homes: string; smsCode: string };
  /** Whether documents are asked for under a sign key. */
  signsDocuments: boolean;
  readsAtStart: 'session and home' | 'devices';
}
