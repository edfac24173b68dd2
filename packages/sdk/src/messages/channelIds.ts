/** The ids of the lists that every user has. Each device has one more, whose id is the device's duid. */
export const PROMOTION_ID = 'promotion_stick_id';
export const SYSTEM_ID = 'system_stick_id';
export const SHARE_ID = 'share_stick_id';
