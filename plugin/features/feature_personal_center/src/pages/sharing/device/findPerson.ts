import { full } from '@norvane/sdk/src/composition/editions/full';
import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';
import { getUserInfoService } from '@norvane/sdk/src/composition/getUserInfoService';
import { ErrorCode } from '@norvane/sdk/src/errors/ErrorCode';
import { createCustomErrorByMessage } from '@norvane/sdk/src/errors/QXApiExecption';
import { quick } from '@norvane/sdk/src/limits/limits';
import { withinLimit } from '@norvane/sdk/src/limits/withinLimit';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { UserLookupRecord } from '@norvane/sdk/src/session/userRecords';
import { nationalNumber } from '@norvane/sdk/src/text/nationalNumber';
import { profileRegionOnceKnown } from '../../../shell/user/regionOnceKnown';

/** The other user who has that phone number or e-mail address. */
export async function findPerson(name: string): Promise<UserLookupRecord> {
  const [person, self] = await Promise.all([
    withoutOwnDialCode(name).then(getUserInfoService(full).queryUserInfo),
    ownId(),
  ]);
  if (!person?.qxiotUuid) throw createCustomErrorByMessage('Nobody was found', ErrorCode.USER_NOT_EXISTED);
  // Some answers hold ids as numbers.
  if (self && String(person.qxuid) === String(self)) {
    throw createCustomErrorByMessage('The user was found', ErrorCode.SHARED_WITH_SELF);
  }
  return person;
}

/** Only after a plus or 00: other numbers can begin with the same digits, as Chinese ones do with the American 1. */
async function withoutOwnDialCode(name: string): Promise<string> {
  const hasDialCode = /\+|^00/.test(nationalNumber(name)) && !name.includes('@');
  const region = hasDialCode ? await profileRegionOnceKnown() : undefined;
  return nationalNumber(name, region?.countryCode);
}

/** Undefined when it can't be had: the cloud, too, refuses to share a device with its owner. */
async function ownId(): Promise<unknown> {
  try {
    const session = await withinLimit(getFeatureCacheService().loadLoginResponse(), quick);
    return session?.qxuid;
  } catch (error) {
    QXLog.error('共享设备页面', '共享设备时获取用户登录信息失败! error =', error);
    return undefined;
  }
}
