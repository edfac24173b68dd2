import { Platform } from '@norvane/sdk/src/host/Platform';

/** Ways of signing in that aren't a third party's. */
export enum OtherPlatform {
  ONEPASS = 'onePass',
  PHONE = 'phone',
  EMAIL = 'email',
}

export type LoginMethod = Platform | OtherPlatform;

export const isPlatform = (method: string): method is Platform =>
  Object.values<string>(Platform).includes(method);
