/** Another user, with the data that is needed to share a device with them. */
export interface UserLookupRecord {
  /** The id of their account. */
  qxuid: string;
  /** Their id in the IoT API, to which devices are shared. */
  qxiotUuid: string;
  nickname: string;
}

export interface ShareContactRecord extends UserLookupRecord {
  mobile?: string;
  email?: string;
}
