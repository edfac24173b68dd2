import type { ShareStatus } from './ShareStatus';

/** A device that another user shares, or offers to share, with the signed-in user. */
export interface IotReceivedDevice {
  duid: string;
  name: string;
  productId: string;
  /** The id of the user who shares it. */
  uuid: string;
  nickname: string;
  token?: string;
  /** "UNSHARE" marks the user's own devices in a list that also has received ones. */
  status: ShareStatus | 'UNSHARE';
  /** In seconds since 1970. */
  shareTime?: number;
  /** "LIMITED_TIME" for a share with an end. */
  shareType?: string;
  shareExpiredTime?: number | string;
}

/** A device that the user shares with others. */
export interface IotSharedDevice {
  duid: string;
  name: string;
  productId: string;
}

/** A person with whom a device is shared. */
export interface SharedUserRecord {
  uuid: string;
  nickname: string;
  /** In seconds since 1970. */
  shareTime: number;
  status: ShareStatus;
}
