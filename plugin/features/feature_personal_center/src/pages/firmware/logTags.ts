/** By these tags, support finds an update in the log of a phone. */
export const updateTag = '固件升级';
export const forceTag = '固件强制升级';
export const pageTag = 'QXFirewareUpdateDetail';
export const deviceTag = 'firewareDetailStore';
