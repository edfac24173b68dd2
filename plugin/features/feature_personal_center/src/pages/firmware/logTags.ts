/** Under these, support finds in a phone's log how an update went. */
export const updateTag = '固件升级';
export const forceTag = '固件强制升级';
export const pageTag = 'QXFirewareUpdateDetail';
export const deviceTag = 'firewareDetailStore';
