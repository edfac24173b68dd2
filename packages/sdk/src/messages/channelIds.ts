/** The lists of messages that every user has. Any other list is that of a device, by its duid. */
export const PROMOTION_ID = 'promotion_stick_id';
export const SYSTEM_ID = 'system_stick_id';
export const SHARE_ID = 'share_stick_id';
