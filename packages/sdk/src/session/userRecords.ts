/** Another user, as far as sharing a device with them needs it. */
export interface UserLookupRecord {
  /** Their account. */
  qxuid: string;
  /** To whom devices are shared. */
  qxiotUuid: string;
  nickname: string;
}

export interface ShareContactRecord extends UserLookupRecord {
  mobile?: string;
  email?: string;
}
