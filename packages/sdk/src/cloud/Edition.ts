import type { IHttpClient } from '../http/IHttpClient';

/**
 * The way in which a set of services reaches the cloud, and the data that they read when they are built. A plug-in may
 * use several editions. These share no state: each has services of its own.
 */
export interface Edition {
  user: IHttpClient;
  iot: IHttpClient;
  /** The client for the user API's home endpoints. */
  home: IHttpClient;
  /** The client that requests sign keys. */
  signKeys: IHttpClient;
  paths: { products: string; homes: string; smsCode: string };
  /** Whether requests for documents carry a sign key. */
  signsDocuments: boolean;
  readsAtStart: 'session and home' | 'devices';
}
